using Engine;

namespace Yarv;

/// <summary>The trail that the finger leaves while touches do nothing.</summary>
public static class TapReactions
{
    extension(UIManager ui)
    {
        /// <summary>Shows the finger's trail until as many calls of <see cref="CloseTapReaction"/> have come.</summary>
        public void OpenTapReaction() => ui.Part<Part>().Add(1);

        public void CloseTapReaction() => ui.Part<Part>().Add(-1);

        internal void SetupTapReaction(SceneObject template) => ui.Part<Part>().Setup(ui.CreatePanelToSystem<PanelTapReaction>(template)!);
    }

    sealed class Part : UIPart
    {
        PanelTapReaction? trail;
        int opened;

        public void Setup(PanelTapReaction panel)
        {
            trail = panel;
            Add(0);
        }

        public void Add(int change)
        {
            opened = System.Math.Max(opened + change, 0);
            if (trail == null)
                return;
            if (opened > 0)
                trail.OpenImmediate();
            else
                trail.CloseImmediate();
        }
    }
}
