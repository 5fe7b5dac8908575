namespace Yarv;

/// <summary>The way to the shop.</summary>
public sealed class LightingShopObject : LightingSchoolMoveObject
{
    public override SchoolSceneState SceneType => SchoolSceneState.Shop;
}
