import '../../../../backend/sdk/index';
