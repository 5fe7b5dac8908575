/*
 * Watches who stands in its trigger area and fades map chips of the named layer near it. OnUpdate
 * compares the characters inside with isTouched and starts a fade on each change; while touched it
 * also looks for new chips each frame and gives them one common material copy. The tween changes
 * only that copy, so all of them fade together. Restore hands back the chips' own materials, once
 * the fade to opaque is complete or the object goes to the cache.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>While somebody is inside, the chips of one layer around it are see-through and let everybody pass.</summary>
public sealed class FieldLayerAlphaChange : PlacementObject
{
    const float Alpha = 0.3f;
    const double Duration = 0.5;

    [Stored] public Material MapChipMaterial;

    /// <summary>The faded chips, with what they are drawn with otherwise.</summary>
    readonly Dictionary<MapChip, Material[]> changedChips = [];

    Material? copy;
    string layerName = "";
    Vector2 range;
    float alpha = 1;
    bool isTouched;
    Tween? fade;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<FieldLayerAlphaChangeParams>();
        var area = Get<BoxCollider2D>()!;
        (area.Size, area.Offset) = (told.Size, told.Offset);
        (layerName, range) = (told.Layer, told.FadedSize / 2);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Fade has to come before FindChips, since it makes the copy that the chips are given.
        if (TaskCharas!.TaskCharacters.Count > 0 != isTouched)
            Fade(!isTouched);
        if (isTouched)
            FindChips();
    }

    public override void FinalForCache()
    {
        fade?.Kill();
        Restore();
        base.FinalForCache();
    }

    protected override void OnDestroyed()
    {
        Destroy(copy);
        base.OnDestroyed();
    }

    void Fade(bool isTouched)
    {
        this.isTouched = isTouched;
        if (copy == null)
            copy = new Material(MapChipMaterial);
        fade?.Kill();
        // Starts from the present alpha, so if the last one leaves at 0.5, it rises from 0.5 to 1
        // without a jump.
        fade = Tween.To(this, static area => area.alpha, static (area, value) => area.SetAlpha(value), isTouched ? Alpha : 1, Duration);
        if (!isTouched)
            fade.OnComplete(Restore);
    }

    void SetAlpha(float value)
    {
        alpha = value;
        copy!.Set(Shaders.Colour, Color.White.Faded(value));
    }

    /// <summary>Chips come into view while somebody walks.</summary>
    void FindChips()
    {
        foreach (var field in StageManager.I.Fields)
            if (field.FieldId == FieldId)
                FindChips(field);
    }

    void FindChips(Field field)
    {
        foreach (var layer in field.MapChipRootObjects)
            if (layer.LayerName == layerName)
                foreach (var chip in layer.ViewChips)
                    if (chip != null && !IsChanged(chip) && IsInRange(chip))
                        Hide(field, chip);
    }

    /// <summary>A chip that left view meanwhile gets its own materials when it is shown again. Until then its picture is off.</summary>
    bool IsChanged(MapChip chip) => chip.MySpriteRenderer.Enabled && chip.MySpriteRenderer.SharedMaterial == copy;

    bool IsInRange(MapChip chip)
    {
        var way = chip.Transform.Position.AsVector2() - GetPosition2D();
        // The range is half the recorded size, border included: a size of 6 by 4 reaches 3 to each
        // side and 2 up and down.
        return MathF.Abs(way.X) <= range.X && MathF.Abs(way.Y) <= range.Y;
    }

    void Hide(Field field, MapChip chip)
    {
        // The materials must be noted before the copy replaces them. A chip that comes back into
        // view with other materials overwrites its old entry.
        changedChips[chip] = chip.MySpriteRenderer.SharedMaterials;
        chip.MySpriteRenderer.SharedMaterials = [copy!];
        chip.SetStealth(true);
        foreach (var info in field.ChipInfos)
            if (info.Layer.LayerName == layerName && (info.X, info.Y) == (chip.Cell.X, chip.Cell.Y))
                info.Collider.Enabled = false;
    }

    void Restore()
    {
        // Skips chips that are gone or no longer wear the copy, lest old materials replace newer
        // ones.
        foreach (var (chip, materials) in changedChips)
            if (chip != null && IsChanged(chip))
            {
                chip.MySpriteRenderer.SharedMaterials = materials;
                chip.SetStealth(false);
            }

        changedChips.Clear();
        isTouched = false;
    }
}
