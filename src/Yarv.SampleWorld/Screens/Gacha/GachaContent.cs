namespace Yarv.SampleWorld;

static class GachaContent
{
    public static void AddTo(WorldBuilder world) => world.AddScreen("Gacha/PanelGacha", GachaScreen.Gacha(world.Kit));
}
