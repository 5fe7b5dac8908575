/*
 * Puts a coloured sprite into each flask and keeps it in step with the body. OnCreated makes the
 * sprites under the flask bones, Setup links each to the skin part that decides whether it is
 * seen, and OnUpdate recolours and sorts them. The entries of waters carry these links from step
 * to step.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Carries two flasks whose water runs through all colours, each the opposite of the other.</summary>
public sealed class RaccoonDogDoctor : RaccoonDog
{
    /// <summary>Rounds through the colours in a second.</summary>
    const float ColorSpeed = 0.5f;

    static readonly Vector3 SmokeOffset = new(0, 2, 0);

    [Stored] public Sprite? WaterSprite;
    [Stored] public Material? WaterMaterial;

    readonly Water[] waters =
    [
        new("Root/j_neck/j_r_arm/j_r_hand/j_r_flask/j_r_redwater", "RWater", "Skin/water_red"),
        new("Root/j_neck/j_l_arm/j_l_hand/j_l_flask/j_l_bluewater", "BWater", "Skin/water_blue"),
    ];

    float hue;

    public override void Setup()
    {
        base.Setup();
        // No match leaves Part null, and OnUpdate then doesn't touch whether that water is active.
        foreach (var water in waters)
            water.Part = Array.Find(ActiveListeners, part => part.Path == water.PartPath);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // The remainder keeps the hue below 1, so it starts again from red after two seconds.
        hue = (hue + (float)Clock.Delta * ColorSpeed) % 1;
        for (var i = 0; i < waters.Length; i++)
            if (waters[i].Renderer.Alive() is { } renderer)
            {
                (renderer.SortingLayerId, renderer.Order) = (MySkinnedMeshRenderer!.SortingLayerId, MySkinnedMeshRenderer.Order);
                // Half a round apart: at hue 0.7 the first flask gets 0.7 and the second 1.2 % 1 =
                // 0.2.
                renderer.Colour = Color.FromHsv((hue + i * 0.5f) % 1, 1, 0.5f);
                if (waters[i].Part is { } part)
                    renderer.Object.Active = part.IsActiveInHierarchy;
            }
    }

    public void PlaySmokeEffect() => EffectManager.I.Create(Effects.Smoke, Transform.LocalPosition + SmokeOffset);

    protected override void OnCreated()
    {
        base.OnCreated();
        // A body without one of the flasks gets no renderer for it, and OnUpdate skips that entry.
        foreach (var water in waters)
            if (Object.Find(water.FlaskPath) is { } flask)
                water.Renderer = Fill(flask, water.Name);
    }

    protected override void OnDestroyed()
    {
        if (EffectManager.IsValid)
            EffectManager.I.Cleanup(Effects.Smoke);
        base.OnDestroyed();
    }

    /// <summary>
    /// The sorting set here lasts only until OnUpdate copies the body's. Both flasks share one
    /// material, so the colour goes on the renderer.
    /// </summary>
    SpriteRenderer Fill(SceneObject flask, string name)
    {
        var water = new SceneObject(name, flask.Transform) { Layer = Object.Layer }.Add<SpriteRenderer>();
        (water.Transform.LocalScale, water.Transform.LocalPosition) = (new Vector3(1.1f, 1.1f, 1), new Vector3(0, -0.01f, -0.4f));
        (water.Sprite, water.SortingLayerId, water.Order) = (WaterSprite, SortingLayerID.UserCharacter, 10);
        if (WaterMaterial != null)
            water.SharedMaterial = WaterMaterial;
        return water;
    }

    sealed class Water(string flaskPath, string name, string partPath)
    {
        public string FlaskPath => flaskPath;

        public string Name => name;

        public string PartPath => partPath;

        public SpriteRenderer? Renderer { get; set; }

        public ActiveListener? Part { get; set; }
    }
}
