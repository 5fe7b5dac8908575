using System.Collections;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Builds a human for a talk scene: seen from near, without a weapon, in the clothes of every day.</summary>
public sealed class TalkHumanBuilder : HumanBuilder
{
    public TalkHumanBuilder(MasterBaseCharacter baseCharacter) : base(baseCharacter) => Undress();

    public TalkHumanBuilder(UserCharacter userCharacter) : base(userCharacter, isAvatar: true) => Undress();

    /// <summary>Always builds a new character.</summary>
    public override Task Build() => Start(Process());

    protected override AssetBundleLoading LoadTemplate() => CharacterAsset.LoadTemplate(DataSet.TemplateId, true);

    protected override IEnumerator LoadBodyTexture() => LoadBodyTexture(true);

    protected override IEnumerator? LoadAllClips() => CharacterAsset.LoadAllClips(WeaponType.None, DataSet, true);

    protected override Task ProcessWeapon() => Task.Completed;

    protected override Task ProcessArmor() =>
        ArmorBuilder.Build(DataSet, HeadModel, BodyModel, IsHD, true, AssetLoadPriority.Normal);

    void Undress()
    {
        Weapon(null, null);
        DefaultHead();
        DefaultBody();
        SkillIds(null);
    }
}
