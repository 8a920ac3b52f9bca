import { Page } from '@/frame/page';

/** Stands in for the page that was asked for when the app starts for the first time without a network. */
export default () => (
  <Page
    title="shell.waiting.title"
    lang="fr"
    frame={false}
    oneLanguage
    css={['/css/offline.css']}
    scripts={[{ inline: 'src/shell/waiting.inline.ts' }]}
  >
    <main class="wrap wrap-narrow offline">
      <img src="icon-192.png" alt="KorvaNest" width="96" height="96" />
      <h1>Connexion Internet requise</h1>
      <p>Le premier lancement de KorvaNest a besoin du réseau pour charger les données et se connecter.</p>
      <p class="soft" lang="en">
        KorvaNest needs the Internet to start for the first time. It goes on by itself.
      </p>
      <p class="soft" lang="zh-CN">
        首次启动需要联网。
      </p>
      <p id="etat" class="note" role="status">
        Hors ligne : la page reprendra automatiquement dès que le réseau sera disponible.
      </p>
      <button id="retry" type="button" class="btn">
        Réessayer
      </button>
    </main>
  </Page>
);
