/*
 * Switches the parts of a talking human's face on and off and decides which pictures they are
 * painted with. Setup finds the parts and asks for the normal face, and has to run before Update
 * does more than its base work. The Change methods just hand a texture holder to a painted
 * feature; ShowImages, at the end of each Update, tries to put the wanted pictures into the
 * owner's property block. All holders come from one cache, which Cleanup releases and empties.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Makes the painted faces of talks. Eyebrows, eyes and mouth can each come from another picture; which eyes and which mouth of it show
/// goes with blinking and speaking.
/// </summary>
public sealed class TalkHumanFacialController(TalkHumanBase owner) : CharacterFacialControllerBase(owner)
{
    const string Head = "Skin/FrontHead";

    /// <summary>They stay until the human leaves.</summary>
    readonly Dictionary<AssetAddress, AssetHolder<Texture>> facialTextureAssets = new(4);

    readonly PaintedFeature eyebrowImage = new(BodyShader.EyebrowTex);
    readonly PaintedFeature eyeImage = new(BodyShader.EyeTex);
    readonly PaintedFeature mouthImage = new(BodyShader.MouthTex);
    readonly PaintedFeature faceExpressionImage = new(BodyShader.ExpressionTex);

    /// <summary>
    /// Holder of the normal face. Its loading state decides in ShowImages when the setup counts as
    /// complete.
    /// </summary>
    AssetHolder<Texture>? firstFace;
    /// <summary>
    /// Left side first, then right. Empty before Setup and after Cleanup; Update takes that as the
    /// sign to leave the parts alone, which is why it can use the nullable fields below without
    /// checks.
    /// </summary>
    TalkHumanFace[] faces = [];
    ActiveListener? closeEye;
    ActiveListener? openMouth;
    ActiveListener? semiOpenMouth;
    ActiveListener? closeMouth;
    ActiveListener? faceExpression;

    /// <summary>The face is complete when its first picture has arrived, or is known not to come.</summary>
    public override void Setup()
    {
        var parts = owner.ActiveListenerPresets;
        faces = [TalkHumanFace.Of(parts, 'L'), TalkHumanFace.Of(parts, 'R')];
        closeEye = parts.EyeDic[$"{Head}/f_eye_close"];
        openMouth = parts.MouthDic[$"{Head}/SkinMouthFront/f_mouth_open"];
        semiOpenMouth = parts.MouthDic[$"{Head}/SkinMouthFront/f_mouth_semiopen"];
        closeMouth = parts.MouthDic[$"{Head}/SkinMouthFront/f_mouth_close"];
        // Searched by path, so a body without this part gives null. ChangeExpression then loads
        // nothing and HideExpression returns at once.
        faceExpression = Array.Find(owner.ActiveListeners, part => part.Path == $"{Head}/f_expression");
        foreach (var part in faces.SelectMany(face => new[] { face.Root, face.OpenEye, face.SemiOpenEye })
                     .Concat([closeEye, openMouth, semiOpenMouth, closeMouth]))
        {
            part.IsIgnoreActivateAnimation = true;
            part.SetActive(true);
        }

        parts.EyeBrowDic[$"{Head}/SkinEyebrowFront/f_eyebrow"].SetActive(true);
        // Eyebrows, eyes and mouth start from the same holder and part ways when one of them is
        // changed.
        firstFace = LoadFacialTexture(nameof(FacialExpression.Normal));
        foreach (var image in (PaintedFeature[])[eyebrowImage, eyeImage, mouthImage])
            image.Want(firstFace);
    }

    public override void Update(bool isForced)
    {
        base.Update(isForced);
        if (faces.Length == 0)
            return;
        // The sides differ in their root alone; both get the same eye state. With IsLeft true and
        // half-open eyes, the L root is on, the R root is off, and the half-open eye is on in
        // both.
        faces[0].Show(owner.IsLeft, CurrentEyeState);
        faces[1].Show(!owner.IsLeft, CurrentEyeState);
        // Closed eyes are a single part for both sides, so they are switched here and not in
        // TalkHumanFace.
        closeEye!.SetActive(CurrentEyeState == CharacterEyeState.Close);
        openMouth!.SetActive(CurrentMouthState == CharacterMouthState.Open);
        semiOpenMouth!.SetActive(CurrentMouthState == CharacterMouthState.HalfOpen);
        closeMouth!.SetActive(CurrentMouthState == CharacterMouthState.Close);
        ShowImages();
    }

    /// <summary>
    /// The enum member's name becomes the entry name in the texture's address, as Normal does in
    /// Setup. Renaming a member therefore changes which picture is loaded.
    /// </summary>
    public override void ChangeEyeBrowExpression(FacialExpression fe) => ChangeEyeBrowExpression(fe.ToString());

    public override void ChangeEyeExpression(FacialExpression fe) => ChangeEyeExpression(fe.ToString());

    public override void ChangeMouth(FacialExpression fe) => ChangeMouth(fe.ToString());

    /// <param name="fe">Any face that the person has a picture for.</param>
    public void ChangeEyeBrowExpression(string fe) => eyebrowImage.Want(LoadFacialTexture(fe));

    /// <inheritdoc cref="ChangeEyeBrowExpression(string)"/>
    public void ChangeEyeExpression(string fe) => eyeImage.Want(LoadFacialTexture(fe));

    /// <inheritdoc cref="ChangeEyeBrowExpression(string)"/>
    public void ChangeMouth(string fe) => mouthImage.Want(LoadFacialTexture(fe));

    /// <summary>Lays something over the whole face, until <see cref="ResetDefaultExpression"/>.</summary>
    public void ChangeExpression(string type)
    {
        if (faceExpression is not null)
            faceExpressionImage.Want(LoadExpressionTexture(type));
    }

    public override void ResetDefaultExpression()
    {
        // The wish is withdrawn together with hiding the part, because ShowImages unhides it
        // whenever this feature reports a picture as shown.
        faceExpressionImage.Want(null);
        HideExpression(true);
        base.ResetDefaultExpression();
    }

    public override void Cleanup()
    {
        // The features let go of their pictures before the holders behind them are released.
        foreach (var image in (PaintedFeature[])[eyebrowImage, eyeImage, mouthImage, faceExpressionImage])
            image.Want(null);
        foreach (var texture in facialTextureAssets.Values)
            texture.Release();
        facialTextureAssets.Clear();
        (firstFace, faces, faceExpression) = (null, [], null);
        base.Cleanup();
    }

    void ShowImages()
    {
        var block = owner.MaterialPropertyBlock;
        eyebrowImage.TryShow(block);
        eyeImage.TryShow(block);
        mouthImage.TryShow(block);
        if (faceExpressionImage.TryShow(block))
            HideExpression(false);
        // Completion is never taken back here, so pictures that load later for a change of
        // expression don't make the face unfinished again.
        IsCompleteSetup |= firstFace is { IsLoading: false };
    }

    void HideExpression(bool isHidden)
    {
        // A call that would change nothing ends here, so the owner is marked dirty only on a real
        // change.
        if (faceExpression is null || faceExpression.IsForcedDeactive == isHidden)
            return;
        faceExpression.IsForcedDeactive = isHidden;
        owner.SetActiveDirty();
    }

    AssetHolder<Texture> LoadFacialTexture(string entryName)
    {
        var (template, texture) = (owner.DataSet.TemplateId, owner.DataSet.TextureId);
        return Load(AssetPath.Character.TalkFacialTexture.Of(template, texture, entryName));
    }

    AssetHolder<Texture> LoadExpressionTexture(string entryName)
    {
        // The base character's template goes first, and the human's own serves when there is no
        // such entry. Unlike the facial pictures, the address has no texture id, so humans of one
        // template use the same overlays.
        var template = owner.DataSet.MasterBaseCharacter?.TemplateId ?? owner.DataSet.TemplateId;
        return Load(AssetPath.Character.TalkFacialReactionTexture.Of(template, entryName));
    }

    /// <summary>Each picture once. One that could not be had is asked for again.</summary>
    AssetHolder<Texture> Load(AssetAddress asset)
    {
        if (!facialTextureAssets.TryGetValue(asset, out var texture))
            facialTextureAssets.Add(asset, texture = new AssetHolder<Texture>());
        // A new holder and one whose load failed look alike here: no asset and not loading. One
        // that is still loading is returned as it is, so callers must expect a holder without a
        // picture.
        if (!texture.HasAsset && !texture.IsLoading)
            texture.Load(asset);
        return texture;
    }
}
