using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Titles that the player has earned: each has its logo, one after the other, while nothing else needs the field.</summary>
public static class TitleLogos
{
    extension(UIManager ui)
    {
        /// <param name="titleIds">Those that are waiting already aren't shown twice.</param>
        public void PlayGetTitleLogos(IReadOnlyList<int>? titleIds) => ui.Part<Part>().Play(titleIds ?? []);
    }

    sealed class Part : UIPart
    {
        const double PollTime = 1;

        readonly List<int> waiting = [];
        readonly List<int> shown = [];
        Routine? playing;

        bool IsPlayable => ILogoStage.Running is { IsFree: true } && !UI.IsPlayingLogo && !UI.HasOpenDialog
            && !ScreenTransitionManager.I.IsFading;

        public void Play(IReadOnlyList<int> titleIds)
        {
            foreach (var id in titleIds)
                if (!waiting.Contains(id))
                    waiting.Add(id);
            if (waiting.Count > 0 && playing is null or { Ended: true })
                playing = UI.Run(PlayAll());
        }

        IEnumerator PlayAll()
        {
            while (waiting.Count > 0)
            {
                while (!IsPlayable)
                    yield return WaitUntilPlayable();
                var id = waiting[0];
                if (MasterDataManager.I.MasterHonoraryTitleList.Get(id) is { } title)
                    yield return new WaitForCallback(done => UI.PlayHonoraryTitleLogoBattle(title.Name, done));
                waiting.RemoveAt(0);
                shown.Add(id);
            }

            Report();
        }

        /// <summary>Something else goes on, and leaves the player a moment when it is over.</summary>
        IEnumerator WaitUntilPlayable()
        {
            Report();
            while (!IsPlayable)
                yield return Wait.Seconds(PollTime);
            yield return Wait.Seconds(PollTime);
        }

        /// <summary>The server tells of the others again after the next login.</summary>
        void Report()
        {
            if (shown.Count == 0)
                return;
            UI.Run(NetworkManager.Request(new HonoraryTitleChangeNotifyStateApi { Param = { NotifiedHonoraryTitleIds = [.. shown] } }));
            shown.Clear();
        }
    }
}
