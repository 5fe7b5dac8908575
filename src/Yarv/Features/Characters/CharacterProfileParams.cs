using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The head of a character's page: face, name, and what he does.</summary>
public sealed class CharacterProfileParams : Component
{
    [Stored] public Image CharacterTopBg;
    [Stored] public Image CharacterFaceImage;
    [Stored] public Label CharacterName;

    /// <summary>The job, or else the name in Latin letters.</summary>
    [Stored] public Label RubyName;

    readonly AssetHolder<Sprite> faceIconHolder = new();
    readonly AssetHolder<Sprite> profileBGHolder = new();

    /// <summary>Ends when the pictures are there, or can't be had.</summary>
    public IEnumerator Setup(ProfileDataContent content)
    {
        var character = content.UserCharacter;
        CharacterName.Text = content.MasterBaseCharacter.Name;
        RubyName.Text = character.TryGetPlayerCharacterJob(out var job) ? $"ジョブ：{job.Name}" : content.UserCharaProfile.RomanizationName;
        var (faces, grounds, look) = (AssetPath.Character.Profile.FaceIcon, AssetPath.Character.Profile.BG, CharacterDataSet.GetTextureId(character));
        var ground = profileBGHolder.LoadUI(
            grounds.Of(character.BaseCharaId), picture => CharacterTopBg.Sprite = picture);
        yield return faceIconHolder.LoadUI(faces.Of(look), picture => CharacterFaceImage.Sprite = picture);
        yield return ground;
    }

    protected override void OnDestroyed()
    {
        faceIconHolder.Release();
        profileBGHolder.Release();
    }
}
