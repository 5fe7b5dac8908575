namespace Yarv;

/// <summary>The way to the shop.</summary>
public sealed class LightingShopObject : LightingSchoolMoveObject
{
    protected override SchoolSceneState SceneType => SchoolSceneState.Shop;
}
