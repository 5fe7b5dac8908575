using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A stop of the taxis. Whoever has touched it can ride there, and comes back to life there.</summary>
public sealed class FastTravelObject : PlacementObject
{
    const float MessageTime = 2;

    /// <summary>Seconds until the room has counted the new stop for the player's titles.</summary>
    const float TitleDelay = 2;

    /// <summary>The stop's own name.</summary>
    [Stored] public WorldLabel? InformationText;

    /// <summary>The arrows to both neighbours, and the names on them.</summary>
    [Stored] public SceneObject RightArrow;

    [Stored] public SceneObject LeftArrow;
    [Stored] public WorldLabel? NextInformationText;
    [Stored] public WorldLabel? PrevInformationText;

    static bool isRequestingUpdateAvailableFastTravel;
    static int lastTravelId;

    Animator? myAnimator;
    int travelId;
    bool isRegistered;

    static FastTravelObject() => World.OnReload(static () => (isRequestingUpdateAvailableFastTravel, lastTravelId) = (false, 0));

    /// <summary>The player comes back to life at the one that he has reached last, so no other may be told after it.</summary>
    public override bool IsToldAgain => travelId == lastTravelId;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        travelId = data.Read<FastTravelObjectParams>().Stop;
        isRegistered = false;
        var stops = MasterDataManager.I.MasterFastTravels;
        if (stops.Get(travelId) is not { } stop)
            return;
        if (InformationText != null)
            InformationText!.Text = stop.Name;
        PointTo(stops.Get(stop.RightNeighbour), RightArrow, NextInformationText);
        PointTo(stops.Get(stop.LeftNeighbour), LeftArrow, PrevInformationText);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        myAnimator = Get<Animator>();
    }

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll)
    {
        isRegistered = false;
        Shine(false);
    }

    /// <summary>Also meets those who stood here before play began, as they do when a taxi has brought them.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (isRegistered || !target.IsOwnCharacter || !BattleSceneManager.IsInPlay)
            return;
        Shine(true);
        isRegistered = SendParamater();
        if (!isRegistered)
            return;
        lastTravelId = travelId;
        OpenFastTravelNotification();
    }

    static void PointTo(MasterFastTravel? neighbour, SceneObject arrow, WorldLabel? name)
    {
        arrow.Active = neighbour is not null;
        if (name != null)
            name.Text = neighbour?.Name ?? "";
    }

    void Shine(bool isOn)
    {
        if (myAnimator != null)
            myAnimator.Set(AnimationID.IsActive, isOn);
    }

    void OpenFastTravelNotification()
    {
        PlacementObjectManager.I.Run(PlayTaxiInformation(travelId));
        if (MmoManager.I.RespawnTravelId == travelId)
            return;
        MmoManager.I.RespawnTravelId = travelId;
        Tell("復活地点が更新されました。");
    }

    /// <summary>The first visit opens the stop for taxis. Another stop's answer is waited for, as it may name this one, too.</summary>
    static IEnumerator PlayTaxiInformation(int travelId)
    {
        while (isRequestingUpdateAvailableFastTravel)
            yield return null;
        var global = GlobalDataManager.I;
        var province = global.CurrentProvinceID;
        if (global.AvailableFastTravelIds.GetValueOrDefault(province)?.Contains(travelId) == true)
            yield break;

        Tell("タクシーの目的地が追加されました。");
        isRequestingUpdateAvailableFastTravel = true;
        yield return global.UpdateAvailableFastTravelIds(false);
        isRequestingUpdateAvailableFastTravel = false;

        // The web server may have answered before the room has told it of the visit.
        if (!global.AvailableFastTravelIds.TryGetValue(province, out var open))
            global.AvailableFastTravelIds[province] = open = [];
        if (!open.Contains(travelId))
            open.Add(travelId);
        yield return Wait.Seconds(TitleDelay);
        ReloadInfo.Send([ReloadType.HonoraryTitle]);
        yield return global.RequestUpdateArrivalProvinces();
        if (LocalPlayer.Hud() is { } hud)
            hud.SyncTaxis();
    }

    static void Tell(string message)
    {
        PanelBattle.InformationManager.Play(message, InformationType.Info, MessageTime);
        SoundManager.I.PlayOnce(SoundType.Jingle, "JIN019");
    }
}
