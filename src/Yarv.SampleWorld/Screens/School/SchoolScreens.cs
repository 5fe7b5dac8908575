using Engine;

namespace Yarv.SampleWorld;

/// <summary>The screens of the school's places.</summary>
public static class SchoolScreens
{
    /// <summary>What is seen behind the keeper of the shop.</summary>
    public static void ShopBack(Kit kit, Component panel)
    {
        var back = kit.Picture(panel, "hub/shop_back", Place.Top(72));
        var clip = new Clip("clouds", 10, loops: true);
        kit.Hang(back, clip, "hub/cloud", new(484, 150), 3, 1, 0);
        kit.Hang(back, clip, "hub/cloud_small", new(226, 104), 3, 2, 0.3f);
        back.Add<ClipPlayer>().Clips = [clip];
    }

    /// <summary>Holds what stands before a screen's host: the counter, and all below and above it.</summary>
    public static Canvas Front(Kit kit, Component panel)
    {
        var front = kit.Make<Canvas>(panel, "front", Place.Fill());
        front.Object.Layer = LayerID.UI;
        (front.OwnOrder, front.SortingLayerId, front.Order) = (true, SortingLayerID.UI, PanelSceneBase.CharacterSortingOrder + 1);
        return front;
    }
}
