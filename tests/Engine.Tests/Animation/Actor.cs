using System.Collections.Generic;
using System.Numerics;

/// <summary>An animated object with a child "arm", whose x tells which clip moves it, and a receiver of the clips' calls.</summary>
sealed class Actor
{
    public const float Idle = 1;
    public const float Attack = 5;

    public Actor(StateGraph? graph = null)
    {
        Arm = new SceneObject("arm", Object.Transform).Transform;
        Arm.LocalPosition = new Vector3(0, 7, 0);
        Hearer = Object.Add<Ear>();
        Animator = Object.Add<Animator>();
        Animator.Table = new ClipTable(graph ?? TwoStates());
    }

    public SceneObject Object { get; } = new("actor");

    public Transform Arm { get; }

    public Animator Animator { get; }

    public Ear Hearer { get; }

    public float X => Arm.LocalPosition.X;

    /// <summary>Idle loops in 1 s, Attack lasts 2 s; both hold the arm still.</summary>
    public static StateGraph TwoStates()
    {
        var graph = new StateGraph("actor");
        graph.State("Idle", clip: Hold("Idle", Idle, 1, true));
        graph.State("Attack", clip: Hold("Attack", Attack, 2));
        return graph;
    }

    public static Clip Hold(string name, float x, float length, bool loops = false) =>
        new Clip(name, length, loops).Move("arm", x: Clip.Steps((0, x)));

    public sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        public void Hear(string what) => Heard.Add(what);

        public void Count(int number) => Heard.Add($"{number}");

        public void Place() => Heard.Add($"arm at {Object.Find("arm")!.Transform.LocalPosition.X:0.##}");
    }
}
