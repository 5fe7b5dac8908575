using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A button of a dial for the special skill. It shows why the skill can't be used, and rests for a while after each use.</summary>
public sealed class RevolverButton : BehaviourBase
{
    const float CoolTime = 5;

    [Stored] public Image Icon;
    [Stored] public Image UnusableMask;
    [Stored] public Label UnusableText;

    /// <summary>Uncovers the button while it rests.</summary>
    [Stored] public Image CoolTimeMask;

    /// <summary>Its place on the dial, clockwise.</summary>
    [Stored] public float Deg;

    ActionSkill? action;
    ActionUsableType usableType;
    double restsUntil = double.NegativeInfinity;

    /// <param name="skill">Null leaves the place empty.</param>
    public void Setup(ActionSkill? skill)
    {
        (action, Icon.Sprite, restsUntil) = (skill, skill?.Icon, double.NegativeInfinity);
        Icon.Enabled = skill is not null;
        ShowUsable(skill?.CheckUsable() ?? ActionUsableType.Null);
    }

    /// <param name="basePos">The place of a button at 0 degrees, from the dial's middle.</param>
    public void SetupPosition(Vector3 basePos) => Transform.LocalPosition = Vector3.Transform(basePos, Rotations.AboutZ(-Deg));

    public void OnClick()
    {
        if (Clock.Time >= restsUntil && LocalPlayer.User() is { IsChangingChara: false } && action?.OnSelect() == true)
            restsUntil = Clock.Time + CoolTime;
    }

    protected override void OnFrame()
    {
        if (action?.CheckUsable() is { } type && type != usableType)
            ShowUsable(type);
        CoolTimeMask.FillAmount = (float)System.Math.Clamp((restsUntil - Clock.Time) / CoolTime, 0, 1);
    }

    void ShowUsable(ActionUsableType type)
    {
        usableType = type;
        UnusableText.Text = type.GetUnusableString();
        UnusableMask.Enabled = type != ActionUsableType.Usable;
    }
}
