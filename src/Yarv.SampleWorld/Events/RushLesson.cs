namespace Yarv.SampleWorld;

/// <summary>けい explains the boss rush over its open screen, after the <see cref="RushTale"/>.</summary>
static class RushLesson
{
    public const int Id = 52000302;

    public static void AddTo(WorldBuilder world) => new EventPlan(Id)
        .Tell(Speaker.Kei, "「挑戦する」を おすと、\n三分の けいこが 始まります。")
        .Tell(Speaker.Kei, "順位が きまるのは、月曜日。\n何回 いどんでも、いいですよ。")
        .Write(world);
}
