using System.Numerics;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>A character of the party, to step in for the one that is played.</summary>
public sealed class CharaChangeDabpadIcon : DabpadIcon
{
    static readonly Vector3 UnusedIconScale = new(0.9f, 0.9f, 1);
    static readonly Vector3 UsedIconScale = new(0.8f, 0.8f, 1);

    [Stored] public CharacterChangeButton Icon;
    [Stored] public Image Background;

    /// <summary>The character that is played keeps its place, to be seen but not to be chosen.</summary>
    [Stored] public SceneObject Used;

    [Stored] public RawImage UsedFace;

    /// <summary>Marks it, for an icon at the left and at the right of the finger.</summary>
    [Stored] public SceneObject UsedR;

    [Stored] public SceneObject UsedL;
    [Stored] public SceneObject Arrow;

    public void Setup(Human owner)
    {
        Icon.Setup(owner);
        UsedFace.Texture = Icon.CharacterFaceIcon.Texture;
    }

    public override void OnOpen()
    {
        base.OnOpen();
        if (!Attached)
            return;
        if (MmoManager.I.IsSingleDeckRoom())
        {
            Object.Active = false;
            return;
        }

        var isUsed = LocalPlayer.IsMain(Icon.Owner);
        IconTransform.LocalScale = isUsed ? UsedIconScale : UnusedIconScale;
        Used.Active = isUsed;
        UsedR.Active = isUsed && Angle < 180;
        UsedL.Active = isUsed && Angle >= 180;
        Arrow.Active = !isUsed;
        Background.Enabled = !isUsed;
        EffectImage.Enabled = !isUsed && Icon.Owner != null && !Icon.Owner.IsDead();
        Icon.Object.Active = !isUsed;
        if (isUsed)
            return;
        Background.Colour = Icon.GetWeaponColor();
        Icon.SetupOnOpen();
    }

    public override void OnSelect()
    {
        if (!MmoManager.I.IsSingleDeckRoom() && Icon.Owner != null && LocalPlayer.User() is { } user)
            user.OnSelectChangeCharacter(Icon.Owner);
    }
}
