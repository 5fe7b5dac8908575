using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells over the player's character that he has reached a new rank.</summary>
public sealed class CharacterRankUpLogo : BehaviourBase
{
    static readonly Vector3 AboveBalloons = new(0, 0.1f, 0);

    [Stored] public Image RankIcon;

    readonly AssetHolder<Sprite> rankIconAsset = new();

    public void Setup(int rank)
    {
        RankIcon.Enabled = false;
        var names = AssetPath.RankIcon.Big;
        rankIconAsset.Load(names.GetAssetBundleName(rank), names.GetAssetName(rank), sprite =>
        {
            if (RankIcon != null)
                (RankIcon.Sprite, RankIcon.Enabled) = (sprite, true);
        });
    }

    protected override void OnLateFrame()
    {
        if (LocalPlayer.MainChara() is { } player && CameraManager.I.TryGet2DPosition(player.GetBalloonPosition() + AboveBalloons, Vector3.Zero, out var place))
            Transform.Position = place with { Z = Transform.Position.Z };
    }

    protected override void OnDestroyed()
    {
        rankIconAsset.Release();
        base.OnDestroyed();
    }
}
