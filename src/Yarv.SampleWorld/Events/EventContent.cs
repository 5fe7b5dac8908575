/*
 * Hands the world to one event class after another, so that each adds its scripts and whatever
 * they need, as EveShow does with its ball. A new event class needs a call here.
 */
namespace Yarv.SampleWorld;

/// <summary>All events that have a script.</summary>
static class EventContent
{
    public static void AddTo(WorldBuilder world)
    {
        KingPoster.AddTo(world);
        EveFilm.AddTo(world);
        EveShow.AddTo(world);
        FieldLessons.AddTo(world);
        NewFriend.AddTo(world);
        ChapterChoices.AddTo(world);
        Guide.AddTo(world);
        GuideLessons.AddTo(world);
        NewPlaces.AddTo(world);
        OldPrint.AddTo(world);
        FashionLesson.AddTo(world);
        ParcelScenes.AddTo(world);
        PartyLesson.AddTo(world);
        RushLesson.AddTo(world);
    }
}
