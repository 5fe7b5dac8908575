/*
 * Shows a zone's notice when the player's own character uses the board. Setup takes the zone,
 * lines and icons from the record. Touching the board sets the character's IsFieldAction and pops
 * up the balloon; later updates watch for the FieldAction trigger and open the panel. Leaving
 * withdraws the offer, and so does Release when the board is cached or destroyed.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A board with a short notice. Who stands before it reads it with the button that attacks otherwise.</summary>
public sealed class BulletinBoard : PlacementObject
{
    const float PopTime = 0.2f;

    /// <summary>Pops up over the board.</summary>
    [Stored] public Transform Balloon;

    List<PanelBulletinBoard.IconType> iconTypes = [];
    List<string> bullets = [];
    Tween? balloonTweener;
    PanelVisit<PanelBulletinBoard>? visit;
    int zoneId;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<BulletinBoardParams>();
        (zoneId, bullets) = (told.Zone, told.Lines);
        // The numbers are cast as they are, so those in the record must match the values of
        // IconType.
        iconTypes = told.Icons.ConvertAll(static icon => (PanelBulletinBoard.IconType)icon);
        Balloon.LocalScale = Vector3.Zero;
    }

    public override void FinalForCache()
    {
        Release();
        base.FinalForCache();
    }

    /// <summary>Does nothing for a zone that nobody knows.</summary>
    public void OpenPanel()
    {
        // While an earlier visit is still waiting, another press opens no second panel.
        if (visit is { Waiting: true } || MasterDataManager.I.MasterZones.Get(zoneId) is not { } zone)
            return;
        visit = UIManager.I.ShowPanel<PanelBulletinBoard>(panel => panel.Setup(zone.Name, iconTypes, bullets));
    }

    /// <summary>
    /// The handlers below take the Character without a null check and rely on this filter.
    /// </summary>
    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        Offer(coll.Get<Character>()!);
    }

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        var character = coll.Get<Character>()!;
        character.StateParam.IsFieldAction = false;
        if (character.IsMainCharacter)      // otherwise another of the party has taken over there
            ScaleBalloon(0, Ease.InBack);
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        base.OnUpdateToCharacter(target);
        if (!target.IsOwnCharacter)
            return;
        // A trigger that comes outside Idle is left set, not consumed. The other branch offers
        // again once IsFieldAction has been cleared while the character still stands here.
        if (target.StateParam.Trigger.FieldAction && target.CurrentStateType == CharacterStateType.Idle)
        {
            // Cleared first, so that one press opens the panel once.
            target.StateParam.Trigger.FieldAction = false;
            OpenPanel();
        }
        else if (!target.StateParam.IsFieldAction)
            Offer(target);
    }

    protected override void OnDestroyed()
    {
        Release();
        base.OnDestroyed();
    }

    void Offer(Character character)
    {
        character.StateParam.IsFieldAction = true;
        ScaleBalloon(1, Ease.OutBack);
    }

    void ScaleBalloon(float scale, Ease ease)
    {
        // Otherwise a pop-up and a shrink that overlap would both drive the scale.
        balloonTweener?.Kill();
        balloonTweener = Balloon.ScaleTo(scale, PopTime).Ease(ease);
    }

    /// <summary>Nobody keeps the button of a board that has gone.</summary>
    void Release()
    {
        // Comes before the null check, so the visit ends even without TaskCharas.
        visit?.Cancel();
        if (TaskCharas == null)
            return;
        foreach (var character in TaskCharas.TaskCharacters)
            if (character != null && character.IsOwnCharacter)
                character.StateParam.IsFieldAction = false;
    }
}
