/*
 * Shows two kinds of prize: a job, with its pictures, weapon types, skill and film, and a body
 * piece, worn by a human built for it. Setup first calls StopMovie and DestroyCharacter, which
 * empty movieFile, building and currentCharacter, and then runs SetupJob, or SetupEquipment, which
 * calls LoadCharacter. Those only prepare: film and human stay invisible until ShowNonUI calls
 * ShowMovie and ShowCharacter, which return at once while movieFile or currentCharacter is null.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Asset;
using Yarv.WebAPI.Model;

namespace Yarv;

// Pupils, who come with a job, and those who try clothes on.
public sealed partial class GachaPickupItem
{
    // Who wears clothes for men, and all others.
    const int MaleModel = 2000100;
    const int FemaleModel = 1000100;

    const float HumanScale = 84;
    const int HumanOrder = 5;

    /// <summary>Where somebody stands who wears the prize.</summary>
    [Stored] public RectTransform CharacterRoot;

    [Stored] public SceneObject JobRoot;
    [Stored] public RarityStar JobStars;
    [Stored] public Image CharacterImage;
    [Stored] public Image CharacterName;
    [Stored] public Image JobName;

    /// <summary>Two.</summary>
    [Stored] public Image[] WeaponTypeImages = [];

    [Stored] public Image SuperSkillIcon;
    [Stored] public Label SuperSkillName;

    /// <summary>Plays a film about the job, if there is one.</summary>
    [Stored] public Movie MovieController;

    [Stored] public RawImage MovieImage;

    /// <summary>
    /// The latest order for a human. LoadCharacter compares it with its own order after the wait,
    /// to learn whether that one has been replaced or dropped meanwhile.
    /// </summary>
    CharacterBuildEntry? building;
    Human? currentCharacter;
    string? movieFile;
    Routine? movie;

    IEnumerator SetupJob(ModelGachaItem prize)
    {
        if (Tables.MasterPlayerCharacterJobs.Get(prize.Job.JobId) is not { } job)
            yield break;
        JobStars.SetRarity(prize.Rarity);
        var ability = Tables.MasterAbilities.Get(prize.Job.AbilityId);
        SuperSkillName.Text = ability?.Name ?? "";
        List<IWaitable> loads =
        [
            pictures.LoadJobCharaIcon(job.TextureId, sprite => CharacterImage.Sprite = sprite),
            pictures.LoadJobName(job.JobId, sprite => Show(JobName, sprite)),
            Run(LoadMovie($"Job/{job.Id:D8}{AssetPath.Movie.Extension}")),
        ];
        if (ability is not null)
            loads.Add(pictures.LoadAbilitySprite(ability.IconId, sprite => SuperSkillIcon.Sprite = sprite));
        if (Tables.MasterDataPlayerCharas.Get(job.PlayerCharaId) is { } pupil)
            loads.Add(pictures.LoadJobCharacterName(pupil.BaseCharaId, sprite => Show(CharacterName, sprite)));
        // Zip pairs the images with the job's two types in order, and 0 means no type. With types
        // 3 and 0 the first image is shown and loads its icon, while the second is hidden and
        // loads nothing.
        foreach (var (icon, type) in WeaponTypeImages.Zip([job.WeaponType1, job.WeaponType2]))
        {
            icon.Object.Active = type != 0;
            if (type != 0)
                loads.Add(pictures.LoadWeaponTypeIcon((WeaponType)type, sprite => icon.Sprite = sprite));
        }

        // The film's download is in this set too, so Setup goes on only after movieFile has been
        // set or the film found missing.
        yield return loads.ToTaskSet();
    }

    /// <summary>Words are as wide as they are.</summary>
    static void Show(Image image, Sprite words)
    {
        image.Sprite = words;
        image.SetNativeSize();
    }

    /// <summary>Only fetches the film. It begins when the prize is seen.</summary>
    IEnumerator LoadMovie(string movieName)
    {
        var path = AssetPath.Movie.GetAssetPath(movieName);
        // Without this asset movieFile stays null and the job is shown with no film. For job id
        // 123 the name asked for is Job/00000123 plus the extension.
        if (AssetManager.Has(path))
            yield return AssetManager.DownloadSingle(path, AssetLoadPriority.High, cache => movieFile = MediaAsset.GetMoviePath(cache));
    }

    void StopMovie()
    {
        movie?.Stop();
        MovieController.Stop();
        (movieFile, MovieImage.Colour) = (null, Color.White.Faded(0));
    }

    void ShowMovie(bool isShown, double duration)
    {
        if (movieFile is null)
            return;
        // The old loop goes first, or two of them would start and fade the same film.
        movie?.Stop();
        MovieController.Pause = !isShown;
        if (isShown)
            movie = Run(PlayMovie(movieFile, duration));
        else
            MovieImage.FadeTo(0, duration);
    }

    /// <summary>Again and again.</summary>
    IEnumerator PlayMovie(string file, double duration)
    {
        while (true)
        {
            if (!MovieController.Playing)
                MovieController.Play(file);
            while (MovieController.Playing && !MovieController.Ready)
                yield return null;
            // Playing ended before a picture was ready. Another round could fail the same way
            // without a single yield, and the loop would never give the frame back.
            if (!MovieController.Playing)
                yield break;        // it can't be played
            MovieImage.Texture = MovieController.Picture;
            MovieImage.FadeTo(1, duration);
            while (MovieController.Playing)
                yield return null;
        }
    }

    /// <summary>He stands there unseen at first.</summary>
    IEnumerator LoadCharacter(MasterEquipment clothes)
    {
        // Only clothes limited to men get the male model; those for women and those for everybody
        // get the female one.
        if (Tables.MasterDataBaseCharas.Get(clothes.GenderLimit == (int)Gender.Male ? MaleModel : FemaleModel) is not { } model)
            yield break;
        var builder = new HumanBuilder(model, isHD: true, isHDWeapon: true).Body(clothes);
        var own = building = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return own;
        // During the wait DestroyCharacter may have set building to null, or another call may have
        // replaced it; a human from an outdated order must not become currentCharacter.
        if (own != building || own.IsCanceled || builder.Human.Alive() is not { } human)
            yield break;
        currentCharacter = human;
        human.Setup();
        human.Transform.SetParent(CharacterRoot, keepWorld: false);
        human.StandOnScreen(CharacterRoot.Position, HumanScale, HumanOrder);
        human.FadeOut(0);
    }

    void ShowCharacter(bool isShown, float duration)
    {
        if (currentCharacter == null)
            return;
        if (isShown)
            currentCharacter.FadeIn(duration);
        else
            currentCharacter.FadeOut(duration);
    }

    /// <summary>Nobody may be destroyed along with a screen, so whoever ends it calls this first.</summary>
    public void DestroyCharacter()
    {
        // Without a valid manager there is nothing to hand the human over to, and only the
        // references are dropped.
        if (CharacterManager.IsValid)
        {
            if (currentCharacter != null)
                currentCharacter.Transform.SetParent(CharacterManager.I.Transform);
            building?.Cancel();
        }

        (building, currentCharacter) = (null, null);
    }
}
