using Vistrel.Actions.YarvEvent;

namespace Yarv.SampleWorld;

/// <summary>A poster before the bridge that leads to the king. Whoever comes by looks at it once.</summary>
static class KingPoster
{
    public const int Id = 20000061;

    const int Leader = 0;
    const int Picture = 1;

    public static void AddTo(WorldBuilder world)
    {
        var picture = AssetPath.EventPicture.Of(Picture);
        world.AddPicture(picture, "poster/king");

        var plan = new EventPlan(Id).Then(new SetEventMode());
        plan.Then(new OpenAttendTextureEvent
        {
            Type = PanelAttendTexture.TextureType.Sprite, AssetBundleName = picture.Bundle, AssetName = picture.Name, SlideInDirection = 90, SlideOutDirection = 270,
        });
        plan.Say(plan.Call(Leader), "大王の ポスター…？\nこの橋の先が、舞台うらだ！").Write(world);
    }
}
