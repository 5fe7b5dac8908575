/*
 * Sets three characters side by side before the stage's camera and leads each through the names of
 * FacialExpression. Begin arranges the cameras and queues one build per character; Show runs when
 * a build is done, places the human and adds a TalkFaces component for it. From then on OnFrame
 * drives that face from the clock. All three read the same clock and differ by their offset, so
 * they show neighbouring moods at the same time.
 */
using System;
using System.Linq;
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Somebody as large as in a talk, who goes through all moods and speaks in between.</summary>
sealed class TalkFaces : Component
{
    const double MoodSeconds = 3;

    /// <summary>Of each mood, in which the mouth moves.</summary>
    const double SpeechSeconds = 1.2;

    static readonly string[] Moods = Enum.GetNames<FacialExpression>();

    /// <summary>Far from the floor.</summary>
    static readonly Vector3 Place = new(0, 200, 0);

    TalkHumanFacialController face = null!;
    WorldLabel title = null!;
    int offset;
    /// <summary>
    /// No mood has the number -1, so the first frame sets a face at once.
    /// </summary>
    int shown = -1;

    public static void Begin(Stage stage)
    {
        // Takes the camera, interface and character managers as already started. The main camera
        // gives way to the stage's own.
        CameraManager.I.MainCamera!.MyCamera.Enabled = false;
        UIManager.I.PanelDabpad!.Object.Active = false;
        stage.Camera.Enabled = true;
        (stage.Camera.Size, stage.Camera.Background) = (3.4f, Palette.Sky.Light.ToColor());
        stage.Camera.Transform.Position = Place - new Vector3(0, 0, 10);
        foreach (var (index, name) in new[] { "ひなた", "そうた", "けい" }.Index())
        {
            var person = new MasterTables().BaseCharacter.Find(row => row.Name == name)!;
            var builder = new TalkHumanBuilder(person);
            if (index == 1)
                builder.Head(Clothes("ベレー帽")).Body(Clothes("工作エプロン"));
            // Show comes later by callback, so the index travels along and fixes the place, in
            // whatever order the builds end.
            CharacterManager.I.EnqueueTalkHumanBuild(builder, TeamID.Character, built => Show((TalkHuman)built!, index));
        }
    }

    static MasterEquipment Clothes(string name) => new MasterTables().Equipment.Find(row => row.Name == name)!;

    static void Show(TalkHuman human, int index)
    {
        human.IsIgnoreCulling = true;
        // Index 0, 1 and 2 give x -0.95, 0 and 0.95; the middle one stands 3.3 higher than the
        // others.
        human.Transform.Position = Place + new Vector3((index - 1) * 0.95f, index == 1 ? 0.3f : -3, 0);
        human.IsLeft = index == 2;
        var faces = new SceneObject("faces").Add<TalkFaces>();
        (faces.face, faces.offset) = ((TalkHumanFacialController)human.FacialController!, index);
        faces.title = faces.Add<WorldLabel>();
        (faces.title.Colour, faces.title.Size) = (Palette.Ink.Base.ToColor(), 0.3f);
        faces.Transform.Position = human.Transform.Position + new Vector3(0, -0.2f, 0);
    }

    protected override void OnFrame()
    {
        var time = Clock.Time % MoodSeconds;
        // With 3 and 1.2 seconds the mouth rests for the first 1.8 seconds of a mood and moves for
        // the remainder.
        face.MouthMode = time > MoodSeconds - SpeechSeconds ? CharacterMouthMode.LipSync : CharacterMouthMode.Close;
        // At 7 seconds the quotient is 2, so the offsets 0, 1 and 2 give the moods 2, 3 and 4. The
        // number keeps growing; the remainder below brings the list round.
        var mood = (int)(Clock.Time / MoodSeconds) + offset;
        if (mood == shown)
            return;
        shown = mood;
        var name = title.Text = Moods[mood % Moods.Length];
        // The reset goes before the new parts, not after them. Joy and Sad then add one more
        // expression on top, the other moods none.
        face.ResetDefaultExpression();
        face.ChangeEyeBrowExpression(name);
        face.ChangeEyeExpression(name);
        face.ChangeMouth(name);
        if (name is nameof(FacialExpression.Joy) or nameof(FacialExpression.Sad))
            face.ChangeExpression(name == nameof(FacialExpression.Joy) ? "blush" : "gloom");
    }
}
