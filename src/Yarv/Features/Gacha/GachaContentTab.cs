/*
 * Switches between its two looks through SetActiveTab and passes taps to OnClick, doing nothing
 * while no handler is set.
 */
using System;
using Engine;

namespace Yarv;

/// <summary>Leads to all prizes of one rarity.</summary>
public sealed class GachaContentTab : Component
{
    [Stored] public int Rarity;
    [Stored] public SceneObject OnTab;
    [Stored] public SceneObject OffTab;

    public Action? OnClick { get; set; }

    public void SetActiveTab(bool enable) => (OnTab.Active, OffTab.Active) = (enable, !enable);

    public void OnClickTab() => OnClick?.Invoke();
}
