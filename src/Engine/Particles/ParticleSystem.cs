using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>
/// Emits short-lived pictures or meshes and moves them. Sizes, speeds and ways are in the object's own units, so that an effect looks the
/// same at every scale. Particles step after all late steps, just before the cameras.
/// </summary>
public sealed class ParticleSystem : FacingRenderer
{
    const float ToRadians = MathF.PI / 180;
    const float LongestStep = 0.1f;

    static readonly List<ParticleSystem> Running = [];

    readonly ParticleBuffer buffer = new();
    readonly ParticleEmitter emitter;
    LifeTable? life;
    bool running;
    bool paused;
    bool stopped = true;

    /// <summary>The object has rested since the system was enabled last.</summary>
    bool rested = true;

    /// <summary>Nothing has been drawn since the start, so the first step takes no time.</summary>
    bool fresh;
    Vector3 lastPlace;

    public ParticleSystem() => emitter = new ParticleEmitter(this, buffer);

    /// <summary>Seconds for which it emits, or that one of its rounds takes.</summary>
    [Stored] public float Duration = 1;
    [Stored] public bool Loops = true;

    /// <summary>Seconds between the start and the first particle.</summary>
    [Stored] public float Delay;

    /// <summary>Starts anew each time the object is activated.</summary>
    [Stored] public bool PlayOnEnable = true;

    [Stored] public Spread Lifetime = 1;
    [Stored] public Spread LaunchSpeed = 1;

    /// <summary>Factor on the size of the sprite or mesh; without them, the side of a square.</summary>
    [Stored] public Spread Size = 1;

    /// <summary>Degrees, counter-clockwise.</summary>
    [Stored] public Spread Rotation;

    /// <summary>Degrees a second.</summary>
    [Stored] public Spread Spin;

    /// <summary>Rotations count from the way that a particle goes at its start.</summary>
    [Stored] public bool Aligned;
    [Stored] public Color Colour = Color.White;

    /// <summary>Pull downwards in the world.</summary>
    [Stored] public float Gravity;

    /// <summary>How fast the air slows particles down: without gravity they get as far as their speed divided by this.</summary>
    [Stored] public float Drag;

    /// <summary>With so many live particles no more come.</summary>
    [Stored] public int Maximum = 1000;

    [Stored] public float RateOverTime = 10;

    /// <summary>Particles for each unit that the object moves.</summary>
    [Stored] public float RateOverDistance;

    /// <summary>In order of time.</summary>
    [Stored] public ParticleBurst[] Bursts = [];

    [Stored] public ParticleShape Shape;
    [Stored] public float Radius;

    /// <summary>Of a cone, in degrees to both sides.</summary>
    [Stored] public float Angle;

    /// <summary>Particles stay where they are in the world when the object moves.</summary>
    [Stored] public bool WorldSpace;

    /// <summary>Drawn upright towards the camera.</summary>
    [Stored] public Sprite? Sprite;

    /// <summary>Drawn in the object's space instead of a flat picture, with the sprite's texture.</summary>
    [Stored] public Mesh? Mesh;

    /// <summary>What meshes turn about.</summary>
    [Stored] public Vector3 TurnAxis = Vector3.UnitZ;

    /// <summary>Switches rates and bursts; <see cref="Emit(int, bool)"/> works all the same.</summary>
    [Stored] public bool Emission = true;

    /// <summary>Factor on the clock.</summary>
    [Stored] public float Speed = 1;

    /// <summary>Factor over the share of a particle's life. Set it again after changing its keys.</summary>
    [Stored]
    public Curve? SizeOverLife
    {
        get;
        set => (field, life) = (value, null);
    }

    /// <summary>Factor over the share of a particle's life. Set it again after changing its keys.</summary>
    [Stored]
    public Gradient? ColourOverLife
    {
        get;
        set => (field, life) = (value, null);
    }

    /// <summary>Number of live particles.</summary>
    public int Count => buffer.Count;

    /// <summary>It emits or has live particles.</summary>
    public bool Playing => emitter.Running || buffer.Count > 0;

    public override Bounds Bounds
    {
        get
        {
            var matrix = Transform.Matrix;
            if (buffer.Count == 0)
                return new Bounds(matrix.Translation, matrix.Translation);
            var (bounds, largest) = (Bounds.Empty, 0f);
            foreach (ref readonly var particle in buffer.Live)
            {
                bounds = bounds.With(particle.Position);
                largest = MathF.Max(largest, particle.Size);
            }

            var reach = new Vector3(largest * Life.Largest * OwnReach() * Unit(matrix));
            bounds = WorldSpace ? bounds : bounds.Transformed(matrix);
            return new Bounds(bounds.Min - reach, bounds.Max + reach);
        }
    }

    internal override int Parts => buffer.Count == 0 ? 0 : SharedMaterials.Length;

    LifeTable Life => life ??= new LifeTable(SizeOverLife, ColourOverLife);

    /// <summary>Goes on after a step by hand; starts from the beginning if it was stopped or has ended.</summary>
    public void Play(bool children = true) => Each(children, 0, static (system, _) => system.PlayAlone());

    /// <summary>Emits no more; live particles end by themselves.</summary>
    public void Stop(bool children = true) =>
        Each(children, 0, static (system, _) => (system.emitter.Running, system.stopped) = (false, true));

    /// <summary>Takes all live particles away.</summary>
    public void Clear(bool children = true) => Each(children, 0, static (system, _) => system.buffer.Clear());

    public void SetEmission(bool on, bool children = true) =>
        Each(children, on ? 1 : 0, static (system, value) => system.Emission = value != 0);

    /// <summary>Moves on by hand and then rests until <see cref="Play"/>.</summary>
    public void Step(float seconds, bool children = true) => Each(children, seconds, static (system, value) => system.StepAlone(value));

    public void Emit(int count, bool children = false) => Each(children, count, static (system, value) => system.EmitAlone((int)value));

    public void Emit(in ParticleStart start)
    {
        if (!Object.ActiveInTree)
            return;
        emitter.Launch(start, null, 0, Vector3.Zero);
        Join();
    }

    /// <summary>Copies as many live particles as there is room for, oldest first, and returns their number.</summary>
    public int Read(Span<Particle> into)
    {
        var read = Math.Min(into.Length, buffer.Count);
        buffer.Live[..read].CopyTo(into);
        return read;
    }

    /// <summary>Replaces all live particles.</summary>
    public void Write(ReadOnlySpan<Particle> particles)
    {
        if (!Object.ActiveInTree)
            return;
        buffer.Replace(particles[..Math.Min(particles.Length, Maximum)]);
        Join();
    }

    internal static void StepAll()
    {
        var kept = 0;
        for (var i = 0; i < Running.Count; i++)
            if (Running[i].GoOn())
                Running[kept++] = Running[i];
        Running.RemoveRange(kept, Running.Count - kept);
    }

    internal override void Draw(Painter painter, int part)
    {
        var material = SharedMaterials[part];
        var matrix = Transform.Matrix;
        var unit = Unit(matrix);
        var quads = Mesh is not null
            ? ParticleQuads.Meshes(buffer.Live, Life, Mesh, TurnAxis, WorldSpace ? Matrix4x4.Identity : matrix, WorldSpace ? unit : 1)
            : Pictures(matrix, unit);
        painter.Quads(material, Sprite?.Texture ?? TextureOf(material), Block, quads);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlayOnEnable && rested)
            PlayAlone();
        rested = false;
    }

    /// <summary>A hidden system goes on; one whose object rests starts anew.</summary>
    protected override void OnDisabled()
    {
        if (Destroyed || !Object.ActiveInTree)
            Reset();
    }

    void Each(bool children, float value, Action<ParticleSystem, float> act)
    {
        act(this, value);
        if (children)
            EachBelow(Transform, value, act);
    }

    static void EachBelow(Transform parent, float value, Action<ParticleSystem, float> act)
    {
        foreach (var child in parent.Children)
        {
            if (child.Object.Get<ParticleSystem>() is { } system)
                act(system, value);
            EachBelow(child, value, act);
        }
    }

    void PlayAlone()
    {
        if (!Object.ActiveInTree)
            return;
        paused = false;
        if (Playing && !stopped)
            return;
        (stopped, fresh) = (false, true);
        emitter.Start();
        Join();
    }

    void EmitAlone(int count)
    {
        if (!Object.ActiveInTree)
            return;
        emitter.Burst(count, 0);
        Join();
    }

    void StepAlone(float seconds)
    {
        if (!Object.ActiveInTree)
            return;
        paused = true;
        for (seconds *= Speed; seconds > 0; seconds -= LongestStep)
            Advance(MathF.Min(seconds, LongestStep));
    }

    void Reset()
    {
        buffer.Clear();
        (emitter.Running, stopped, paused, rested) = (false, true, false, true);
    }

    void Join()
    {
        if (running)
            return;
        running = true;
        Running.Add(this);
    }

    /// <summary>False when there is nothing left to do.</summary>
    bool GoOn()
    {
        if (Destroyed || !Object.ActiveInTree)
            Reset();
        else if (!paused)
            Advance(fresh ? 0 : (float)Clock.Delta * Speed);
        return running = Playing;
    }

    void Advance(float seconds)
    {
        var place = Transform.Position;
        if (fresh)
            lastPlace = place;
        fresh = false;
        buffer.Advance(seconds, Pull(), Drag);
        if (emitter.Running)
            emitter.Advance(seconds, lastPlace - place);
        lastPlace = place;
    }

    /// <summary>Change of a particle's velocity in a second, in its own space.</summary>
    internal Vector3 Pull() =>
        Gravity == 0 ? Vector3.Zero
        : WorldSpace ? new Vector3(0, -Gravity * Unit(Transform.Matrix), 0)
        : Transform.InverseDirection(new Vector3(0, -Gravity, 0));

    ReadOnlySpan<CanvasVertex> Pictures(in Matrix4x4 matrix, float unit)
    {
        var (right, up, turn) = (ViewRight, ViewUp, ToRadians);
        if (!WorldSpace)
        {
            var (ownRight, ownUp) = (matrix.X.AsVector3(), matrix.Y.AsVector3());
            var (x, y) = (Vector3.Dot(ownUp, ViewRight), Vector3.Dot(ownUp, ViewUp));
            var length = MathF.Sqrt(x * x + y * y);
            if (length > 0)
                (right, up) = ((ViewRight * y - ViewUp * x) / length, (ViewRight * x + ViewUp * y) / length);
            if (Vector3.Dot(ownRight, right) < 0)
                turn = -turn;
        }

        return ParticleQuads.Pictures(buffer.Live, Life, WorldSpace ? Matrix4x4.Identity : matrix, right * unit, up * unit, turn,
            Sprite?.Area ?? new Rect(-0.5f, -0.5f, 1, 1), Sprite?.Uv ?? new Rect(0, 0, 1, 1));
    }

    /// <summary>From the middle of a particle of size 1 to its farthest corner.</summary>
    float OwnReach()
    {
        if (Mesh is { } mesh)
            return Vector3.Max(Vector3.Abs(mesh.Bounds.Min), Vector3.Abs(mesh.Bounds.Max)).Length();
        var area = Sprite?.Area ?? new Rect(-0.5f, -0.5f, 1, 1);
        return Vector2.Max(Vector2.Abs(area.Min), Vector2.Abs(area.Max)).Length();
    }

    /// <summary>Length of the object's own unit in the world.</summary>
    static float Unit(in Matrix4x4 matrix) => matrix.Y.AsVector3().Length();
}
