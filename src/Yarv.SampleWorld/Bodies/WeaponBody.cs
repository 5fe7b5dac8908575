using System;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// A weapon to hang on a hand: at the bone Weapon_R or Weapon_L, gloves at Weapon_R_Glove and Weapon_L_Glove. With the order of its bearer
/// it lies before the body and behind the hand that holds it; in the far hand of a person seen from the side it needs a lower one.
/// </summary>
public static class WeaponBody
{
    /// <summary>Behind the cover of hands, see <see cref="FigureShader.Cover"/>.</summary>
    const float Depth = 0.01f;

    const float Size = 0.9f;

    /// <param name="type">One of <see cref="WeaponCutouts.Types"/>.</param>
    public static SceneObject Build(string type, bool isMaster = false)
    {
        var art = WeaponCutouts.Get(type, isMaster).Through(PathExtensions.Placed(0, 0, Size, 90));
        var sheet = new FigureSheet(type, [new BodyPart(type, art)]);
        var area = sheet.Area(type);
        SKPoint[] corners = [new(area.Left, area.Bottom), new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom)];
        var mesh = new Mesh(type)
        {
            Vertices = Array.ConvertAll(corners, c => FigureBuilder.Place(c) + new Vector3(0, 0, Depth)),
            Uv = Array.ConvertAll(corners, c => sheet.Uv(type, c)),
            Colours = new Color32[corners.Length],
            Indices = [[0, 1, 2, 0, 2, 3]],
        };
        mesh.Apply();
        var template = SceneObject.Template(type);
        var renderer = template.Add<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial) = (mesh, FigureShader.Material(FigureShader.Figure, sheet, type));
        return template;
    }
}
