/*
 * Builds a small screen, writes it into a bundle in memory and shows what is read back. Template
 * and Pack run at once when Bundle is called; Unpack then goes on as a coroutine of the canvas.
 * Only the bytes pass between the two halves.
 */
using System.Collections;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>What the engine does without the game.</summary>
static class EngineExhibits
{
    /// <summary>Packs a stage into a bundle, and shows only what comes out of it.</summary>
    public static void Bundle(Stage stage) => stage.Canvas.Run(Unpack(stage, Pack(Template(stage.Kit).Object)));

    static Component Template(Kit kit)
    {
        var panel = kit.Screen<AlphaGroup>("Engine");
        kit.Ground(panel);
        kit.Header(panel, "紙の箱", "capsule_box");
        var photo = kit.Box(kit.Card(panel, Place.At(20, 110, 536, 330)), "photo", Place.Fill(14, 14, 14, 20)).Add<ClipRect>();
        kit.Picture(photo, "hub/stage", Place.Bottom(-224));
        kit.Figure(photo, "title/hinata", Place.Bottom(24));

        var box = kit.Box(panel, "box", Place.Around(288, 620)).Object;
        (box.Transform.LocalScale, box.Transform.LocalAngles) = (new Vector3(190), new Vector3(-25, 30, 0));
        box.Add<Turning>().Speed = new Vector3(0, 50, 0);
        var mesh = box.Add<MeshRenderer>();
        (mesh.SortingLayerId, mesh.Order) = (SortingLayer.Id("UI"), 1);
        PaperBox.Fold(kit, mesh);

        var card = kit.Card(panel, Place.At(20, 816, 536, 150));
        kit.Paragraph(card, "絵も、まわる箱も、この文も、\n一つのファイルから出てきました。", Lettering.Body, Place.Fill(20, 16, 20, 22), TextAlignment.MiddleCentre);
        return panel;
    }

    static byte[] Pack(SceneObject template)
    {
        var writer = new BundleWriter();
        // Numbers go depth first, as parts++ is read before the nested Add runs: the template's
        // first part is parts/0, and a part found in that one is parts/1.
        var parts = 0;
        Add("engine.prefab", template);
        return writer.ToArray();

        void Add(string path, EngineObject asset)
        {
            writer.Add(path, asset);
            foreach (var part in BundleWriter.FindUnplaced(asset))
                Add($"parts/{parts++}", part);
        }
    }

    static IEnumerator Unpack(Stage stage, byte[] file)
    {
        var opening = Engine.Bundle.Open(file);
        yield return opening;
        // Path and type must match what Pack wrote: the name given there, and the AlphaGroup at
        // the template's root.
        var loading = opening.Result!.Load("engine.prefab", typeof(AlphaGroup));
        yield return loading;
        stage.Show((AlphaGroup)loading.Result!);
    }
}
