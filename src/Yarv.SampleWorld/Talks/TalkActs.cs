using static Yarv.SampleWorld.HumanMotions;

namespace Yarv.SampleWorld;

/// <summary>What people on the stage of a talk do with their whole body. They stand as before afterwards.</summary>
static class TalkActs
{
    /// <summary>Starts back.</summary>
    public const int Start = 998001;

    /// <summary>Hops for joy.</summary>
    public const int Hop = 998002;

    public static void AddTo(WorldBuilder world)
    {
        Add(Start, FrontStart(), Cues.Swing);
        Add(Hop, FrontHop(), Cues.Steps);

        void Add(int id, Engine.Clip clip, string sound)
        {
            TimelineContent.Add(world, clip, []);
            TimelineContent.Add(world, id, new Timeline().Motion(clip.Name, clip.Length).Sound(0.05f, sound));
        }
    }
}
