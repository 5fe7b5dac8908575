namespace Yarv.SampleWorld;

/// <summary>だん explains to who opens the list of clothes that become fashion for the first time why some are grey.</summary>
static class FashionLesson
{
    const int Id = 10001011;

    public static void AddTo(WorldBuilder world) =>
        new EventPlan(Id).Tell(Speaker.Dan, "はい色の服は、育ちざかりだ！\nもっと 育てば、オシャレに なる！").Write(world);
}
