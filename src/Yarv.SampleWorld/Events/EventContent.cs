namespace Yarv.SampleWorld;

/// <summary>All events that have a script.</summary>
static class EventContent
{
    public static void AddTo(WorldBuilder world)
    {
        FieldLessons.AddTo(world);
        ChapterChoices.AddTo(world);
        Guide.AddTo(world);
        GuideLessons.AddTo(world);
        NewPlaces.AddTo(world);
    }
}
