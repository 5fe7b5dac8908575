namespace Yarv;

/// <summary>Lies over everything while the player can't act on the world, and leaves a trail under the finger.</summary>
public sealed class PanelTapReaction : PanelBase
{
    public override bool CheckBackKeyReact() => false;

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        Object.Active = false;
    }
}
