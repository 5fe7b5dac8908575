/*
 * Lets characters show only within the windows of a framed picture, by means of a stencil.
 * OnCreated builds a mask for each window; SetCharacter takes a character under the frame, sizes
 * and places it and gives it the frame's StencilId. Cleanup, which also runs on destruction,
 * resets layer and sorting and hands the characters back to the CharacterManager.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A framed picture that field characters can step into: they show only inside it.</summary>
public sealed class TalkBGFrame : BehaviourBase
{
    /// <summary>
    /// Two triangles, 0-1-2 and 0-2-3, fill the four corners of a window.
    /// </summary>
    static readonly int[] Quad = [0, 1, 2, 0, 2, 3];

    [Stored] public RawImage BgRawImage;
    [Stored] public int StencilId;
    [Stored] public Material MaskMaterial;

    /// <summary>Corners of the windows in which people show, four for each, clockwise.</summary>
    [Stored] public Vector2[] Windows = [];

    readonly List<Character> charas = new(5);
    Canvas parentCanvas = null!;

    public void SetBgTex(Texture tex) => BgRawImage.Texture = tex;

    public void SetCharacter(Character chara, TargetPositionFlag place)
    {
        charas.Add(chara);
        chara.Transform.SetParent(Transform, keepWorld: false);
        // The millions digit of the template id marks an animal: 12,345,678 gives 12, and 12 % 10
        // is 2.
        var isAnimal = chara.DataSet.TemplateId / 1_000_000 % 10 == 2;
        chara.BaseScale = isAnimal ? 150 : 300;
        chara.Transform.LocalPosition = new Vector3(
            place == TargetPositionFlag.Left ? -142.5f : place == TargetPositionFlag.Right ? 157 : 0, isAnimal ? -200 : -120, 0);
        chara.IsLeft = place == TargetPositionFlag.Right;
        chara.UpdatePosture();
        chara.Object.SetLayer(LayerID.UI, children: true);
        chara.SetSortingLayerId(parentCanvas.SortingLayerId);
        // One above the canvas of the frame, so that characters are drawn over its picture.
        chara.SetSortingOrder(parentCanvas.Order + 1);
        chara.MaterialPropertyBlock.Set(BodyShader.StencilId, StencilId);
    }

    public void Cleanup()
    {
        foreach (var chara in charas)
        {
            // A character, or the manager itself, may be gone before the frame is.
            if (chara == null || !CharacterManager.IsValid)
                continue;
            chara.Object.SetLayer(LayerID.OtherCharacter, children: true);
            chara.SetSortingLayerId(SortingLayerID.Character);
            chara.SetSortingOrder(0);
            // Left under the frame, the character would be destroyed along with it.
            chara.Transform.SetParent(CharacterManager.I.Transform);
            CharacterManager.I.InvalidateCharacter(chara);
        }

        charas.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // SetCharacter sorts by this canvas, so it must not be called before OnCreated has run.
        parentCanvas = Get<Canvas>(Scope.Parents)!;
        // Corners that don't make up a full four are left out: ten give two windows.
        for (var first = 0; first + 4 <= Windows.Length; first += 4)
            AddMask(Windows.AsSpan(first, 4), first / 4);
    }

    protected override void OnDestroyed()
    {
        Cleanup();
        base.OnDestroyed();
    }

    void AddMask(ReadOnlySpan<Vector2> corners, int number)
    {
        var mask = new SceneObject($"MaskMesh {number}", Transform) { Layer = Object.Layer };
        var mesh = new Mesh(mask.Name) { Vertices = new Vector3[corners.Length], Indices = [Quad] };
        for (var i = 0; i < corners.Length; i++)
            mesh.Vertices[i] = new Vector3(corners[i], 0);
        mesh.Apply();
        var renderer = mask.Add<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial) = (mesh, MaskMaterial);
    }
}
