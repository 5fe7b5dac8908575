/*
 * Shows the big icon of the rank given to Setup, while the base class keeps the logo over the
 * player's character.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells over the player's character that he has reached a new rank.</summary>
public sealed class CharacterRankUpLogo : CharacterLogo
{
    [Stored] public Image RankIcon;

    readonly AssetHolder<Sprite> rankIconAsset = new();

    protected override Vector3 Offset => new(0, 0.1f, 0);

    public void Setup(int rank)
    {
        // Hidden until the sprite is loaded, so that no other picture is seen meanwhile.
        RankIcon.Enabled = false;
        var names = AssetPath.RankIcon.Big;
        rankIconAsset.Load(names.Of(rank), sprite =>
        {
            if (RankIcon != null)
                (RankIcon.Sprite, RankIcon.Enabled) = (sprite, true);
        });
    }

    protected override void OnDestroyed()
    {
        rankIconAsset.Release();
        base.OnDestroyed();
    }
}
