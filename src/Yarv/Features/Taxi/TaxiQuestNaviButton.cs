using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A quest beside the taxi's map, with the marks on the map where it goes on.</summary>
public sealed class TaxiQuestNaviButton : Component
{
    const int EffectOrder = 100;

    [Stored] public Image Icon;
    [Stored] public Image Frame;

    readonly List<TaxiIconBase> icons = new(5);
    MasterOpenQuest master = null!;
    Action? clicked;

    public UserOpenQuest UserOpenQuest { get; private set; } = null!;

    public IReadOnlyList<TaxiIconBase> Icons => icons;

    public void Setup(UserOpenQuest quest, MasterOpenQuest master, Action onClick)
    {
        (UserOpenQuest, this.master, clicked) = (quest, master, onClick);
        if (QuestManager.Navigation() is { } navigation)
            (Icon.Sprite, Frame.Sprite) = (navigation.GetCursorIcon(quest), navigation.GetCursorIconFrame(quest));
    }

    public void OnClick() => clicked?.Invoke();

    /// <summary>Marks the nearest spot of each thing that the quest asks for.</summary>
    /// <param name="createIcon">Gets the place on the map.</param>
    public void CreateIcons(
        NaviData? naviData, TaxiMap parentMap, Vector3 userPosition, ICollection<int> openFieldIds, Func<SceneObject, TaxiIconBase> createIcon)
    {
        foreach (var spot in GetNaviTarget(naviData, userPosition, openFieldIds))
            if (parentMap.CreateObject(spot.Position.AsVector2(), master.Name) is { } marker)
                icons.Add(createIcon(marker));
    }

    /// <summary>Forgets the marks; they belong to the map.</summary>
    public void CleanupTargetIcon() => icons.Clear();

    /// <summary>Draws the player's eye to the marks.</summary>
    public void PlayEffect()
    {
        foreach (var icon in icons)
            EffectManager.I.Create(Effects.CursorPops, icon.Transform, static effect => effect.ShowOnScreen(EffectOrder));
    }

    IEnumerable<NaviTargetObjectData> GetNaviTarget(NaviData? naviData, Vector3 userPosition, ICollection<int> openFieldIds) =>
        NaviWay.Of(UserOpenQuest, master)
            .Select(way => NaviTargetSearch.Search(naviData, way.Type, way.Value, UserOpenQuest.QuestId, userPosition, null, openFieldIds))
            .OfType<NaviTargetObjectData>();
}
