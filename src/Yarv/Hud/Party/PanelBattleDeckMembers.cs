using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The rest of the party, which comes into view to show that it was healed, and stays while it rests and still needs it.
/// </summary>
public sealed class PanelBattleDeckMembers : BehaviourBase
{
    const double SlideTime = 0.2;
    const double LabelDelay = 0.1;
    const double HealTime = 0.5;
    const double PauseTime = 0.5;

    [Stored] public CharacterIconDeckMember[] CharacterIcons = [];
    [Stored] public Vector2 ShowPos;
    [Stored] public Vector3 ShowScale = Vector3.One;
    [Stored] public Vector2 HidePos;
    [Stored] public Vector3 HideScale = Vector3.One;

    Vector2 offset;
    Tween? sequence;

    /// <summary>It stays in view, and isn't only passing by.</summary>
    bool isOpening;

    bool isRestRoom;

    RectTransform Rect => (RectTransform)Transform;

    /// <summary>To be called before the party is healed.</summary>
    /// <param name="fullRecovery">All get all their strength, also the dead.</param>
    public void SyncPrevHeal(bool fullRecovery)
    {
        var slot = 0;
        if (LocalPlayer.User() is { } user)
            foreach (var chara in user.Charas)
                if (slot < CharacterIcons.Length && IsShown(chara, fullRecovery))
                {
                    CharacterIcons[slot].Object.Active = true;
                    CharacterIcons[slot++].Setup(chara, fullRecovery);
                }

        for (; slot < CharacterIcons.Length; slot++)
        {
            CharacterIcons[slot].Reset();
            CharacterIcons[slot].Object.Active = false;
        }
    }

    /// <summary>To be called after the party was healed.</summary>
    public void ShowHeal()
    {
        Object.Active = true;
        PlayHeal();
    }

    /// <summary>The character that is played has lost or won strength.</summary>
    public void OnUpdateMainCharaHpSp()
    {
        if (isOpening)
            PlayHeal();
        else if (isRestRoom)
            OnEnterRestRoom();
    }

    public void UpdateEnchantIcons(Character enchantOwner)
    {
        foreach (var icon in CharacterIcons)
            if (icon.MatchChara(enchantOwner))
                icon.UpdateEnchantIcons();
    }

    public void OnEnterRestRoom()
    {
        isRestRoom = true;
        if (isOpening || IsFullAllMember())
            return;
        isOpening = true;
        Object.Active = true;
        SyncPrevHeal(false);
        Play(Slide(new TweenSequence(), isIn: true).Callback(StartHeal));
    }

    public void OnExitRestRoom()
    {
        isRestRoom = false;
        Close();
    }

    public void Close()
    {
        if (!isOpening)
            return;
        isOpening = false;
        Play(Slide(new TweenSequence(), isIn: false).Callback(HideIcons));
    }

    /// <summary>Makes room for what stands above.</summary>
    public void SetAnchoredPositionOffset(Vector2 value)
    {
        Rect.AnchoredPosition += value - offset;
        offset = value;
    }

    protected override void OnCreated() => (Rect.AnchoredPosition, Transform.LocalScale) = (HidePos + offset, HideScale);

    static bool IsFullAllMember()
    {
        if (LocalPlayer.User() is { } user)
            foreach (var chara in user.Charas)
                if (!chara.IsFullOfHealth())
                    return false;
        return true;
    }

    /// <summary>While all rest, also the character that is played, and the dead.</summary>
    bool IsShown(Character chara, bool fullRecovery) =>
        isRestRoom || !LocalPlayer.IsMain(chara) && (fullRecovery || !chara.IsDead());

    /// <summary>It may have been on its way in or out.</summary>
    void PlayHeal()
    {
        var steps = Slide(new TweenSequence(), isIn: true)
            .Callback(StartHeal)
            .Append(Tween.To(this, static _ => 0f, static (panel, progress) => panel.UpdateHeal(progress), 1, HealTime).Ease(Ease.Linear))
            .Insert(SlideTime + LabelDelay, ShowLabels)
            .Callback(EndHeal);
        if (!isOpening)
            Slide(steps.Interval(PauseTime), isIn: false).Callback(HideIcons);
        Play(steps);
    }

    void Play(TweenSequence steps)
    {
        sequence?.Kill();
        sequence = steps.On(this);
    }

    TweenSequence Slide(TweenSequence steps, bool isIn) => steps
        .Append(Rect.AnchorTo((isIn ? ShowPos : HidePos) + offset, SlideTime).Ease(isIn ? Ease.OutQuad : Ease.InQuad))
        .Join(Transform.ScaleTo(isIn ? ShowScale : HideScale, SlideTime).Ease(isIn ? Ease.OutQuad : Ease.InQuad));

    void StartHeal()
    {
        foreach (var icon in CharacterIcons)
            icon.OnStartHealTween();
    }

    void UpdateHeal(float progress)
    {
        foreach (var icon in CharacterIcons)
            icon.OnUpdateHealTween(progress);
    }

    void ShowLabels()
    {
        foreach (var icon in CharacterIcons)
            if (LocalPlayer.MainChara() is not { } main || !icon.MatchChara(main))
            {
                icon.ShowLabelDamage();
                icon.UpdateEnchantIcons();
            }
    }

    void EndHeal()
    {
        foreach (var icon in CharacterIcons)
            icon.OnEndHealTween();
        if (isOpening && IsFullAllMember())
            Close();
    }

    void HideIcons()
    {
        foreach (var icon in CharacterIcons)
            icon.Object.Active = false;
    }
}
