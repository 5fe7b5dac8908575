/*
 * Joins a Walker, a copy of a figure's template and a shadow into one moving figure. Dress has to
 * run before the first late frame, since OnLateFrame uses the body and shadow that it sets. From
 * then on derived classes set Facing and call Show, Stretch or Flash, while each late frame turns
 * and squashes the body and moves the shadow.
 */
using System;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A figure on a walker: it turns like a card, is squashed by landings and throws a shadow.</summary>
abstract class Actor : Component
{
    const float TurnsPerSecond = 18;

    /// <summary>Share of its width that a figure keeps while it turns.</summary>
    const float Thinnest = 0.25f;

    /// <summary>
    /// Kept between frames, so that the ray needs no new array each time; it has room for one hit.
    /// </summary>
    readonly Hit2D[] below = new Hit2D[1];
    Bounce bounce;
    /// <summary>
    /// Runs from -1, facing left, to 1, facing right; its size is the share of the width to draw.
    /// </summary>
    float turned = 1;
    int state;

    public int Facing { get; protected set; } = 1;

    public Vector2 Place => new(Transform.Position.X, Transform.Position.Y);

    protected Walker Walker { get; private set; } = null!;

    protected Animator Animator { get; private set; } = null!;

    protected SkinnedRenderer Body { get; private set; } = null!;

    protected SpriteRenderer Shadow { get; private set; } = null!;

    /// <param name="depth">Order within the stage.</param>
    public void Dress(Figure figure, SpriteRenderer shadow, int depth)
    {
        Walker = Add<Walker>();
        Body = Instantiate(figure.Template, Transform).Get<SkinnedRenderer>()!;
        figure.ShowFace(Body);
        Animator = Body.Get<Animator>()!;
        (Body.Order, Shadow, shadow.Order) = (depth, shadow, depth - 1);
        Walker.Landed += speed =>
        {
            // A landing at speed 10 pushes by -3. The stretch turns negative, which makes the
            // figure lower and wider until the spring swings back.
            bounce.Push(-speed * 0.3f);
            OnLanded(speed);
        };
    }

    protected virtual void OnLanded(float speed)
    {
    }

    protected void Stretch(float by) => bounce.Push(by);

    /// <summary>Goes over to a state within some seconds, unless it plays already.</summary>
    protected void Show(string name, float seconds = 0.08f, bool again = false)
    {
        var id = Crc32.Of(name);
        if (state == id && !again)
            return;
        state = id;
        // CrossFade gets a share of the state's length, not seconds: 0.08 s in a state of 0.4 s
        // gives 0.2. The lower bound keeps a state of no length from dividing by zero.
        Animator.CrossFade(id, seconds / MathF.Max(Animator.State.Length, 0.01f));
    }

    /// <summary>Colours the whole figure for a moment.</summary>
    protected void Flash(double seconds)
    {
        Tint(new Color32(255, 255, 255, 210));
        After(seconds, () => Tint(default));
    }

    void Tint(Color32 colour)
    {
        Array.Fill(Body.Colours, colour);
        Body.Upload();
    }

    protected override void OnLateFrame()
    {
        var seconds = (float)Clock.Delta;
        // Turning from 1 to -1 takes 2 / 18, about 0.11 s. The clamp stops it at either side.
        turned = Math.Clamp(turned + Facing * TurnsPerSecond * seconds, -1, 1);
        // CopySign puts the side back after Max has raised the width to at least Thinnest, so the
        // figure never shrinks to nothing: -0.1 becomes -0.25.
        Body.Transform.LocalScale = bounce.Step(seconds) * new Vector3(MathF.CopySign(MathF.Max(Thinnest, MathF.Abs(turned)), turned), 1, 1);
        ThrowShadow();
    }

    void ThrowShadow()
    {
        // Starts half a unit above the feet, so that ground level with them is still hit, and
        // reaches 7.5 units below them.
        var found = Physics2D.Raycast(Place + new Vector2(0, 0.5f), -Vector2.UnitY, 8, GroundMap.Mask, below) > 0;
        // The shadow fades with height: 2 units up leave 1 - 2 / 8 = 0.75. Without ground, or with
        // the body hidden, it is 0.
        var light = found && Body.Enabled ? 1 - (Place.Y - below[0].Point.Y) / 8 : 0;
        Shadow.Colour = Color.White with { A = MathF.Max(light, 0) };
        if (!found)
            return;
        Shadow.Transform.Position = new Vector3(below[0].Point, 0);
        // Lays the shadow along the slope: a normal of (-0.7, 0.7) gives 45 degrees, a level floor
        // 0.
        Shadow.Transform.LocalRotation = Rotations.AboutZ(MathF.Atan2(-below[0].Normal.X, below[0].Normal.Y) * 180 / MathF.PI);
    }
}
