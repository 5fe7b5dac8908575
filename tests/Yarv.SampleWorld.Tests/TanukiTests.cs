/*
 * Tests raccoon dogs built from the sample world's own bodies. Make turns an animal's body into a
 * template, adds the components and returns the character of a fresh instance. One test looks for
 * objects by their path in the doctor; the other drives a state context by hand and reads the
 * state that it chooses.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.CharacterStateType;

namespace Yarv.SampleWorld.Tests;

/// <summary>Raccoon dogs in the bodies that the sample world gives them.</summary>
public sealed class TanukiTests : EngineTest
{
    /// <summary>
    /// The layers, managers and partner skills must be there before a test makes its first animal.
    /// </summary>
    public TanukiTests()
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        MasterDataManager.CreateObject().MasterDataSkills.Set([.. PartnerSkills.Rows]);
    }

    [Fact]
    public void The_doctor_has_ink_in_both_flasks()
    {
        var doctor = Make<RaccoonDogDoctor>(Animal.Doctor);
        Assert.NotNull(doctor.Object.Find("Root/j_neck/j_r_arm/j_r_hand/j_r_flask/j_r_redwater/RWater"));
        Assert.NotNull(doctor.Object.Find("Root/j_neck/j_l_arm/j_l_hand/j_l_flask/j_l_bluewater/BWater"));
    }

    /// <summary>It strikes before it casts, and begins no combo in the middle.</summary>
    [Theory]
    [InlineData(0, true, 80001, NormalAttack)]
    [InlineData(2, true, 0, NormalAttack)]
    [InlineData(3, true, 0, Idle)]
    [InlineData(3, true, 81000, SkillAttack)]
    [InlineData(0, false, 0, Idle)]
    public void A_raccoon_dog_knows_three_blows(int struck, bool strikes, int skill, CharacterStateType next)
    {
        var dog = Make<RaccoonDog>(Animal.Boxer);
        var context = new RaccoonDogStateContext();
        context.Initialize(dog);
        context.SetState(Idle);
        // Settles the dog in Idle first, so that the second update decides from there.
        context.UpdateTransition();
        dog.IsGround = true;
        // "struck" is the number of blows already dealt. At 2 a third may follow; at 3 the wish to
        // strike is passed over, and the dog casts if a skill waits or else stays idle.
        dog.NormalAttackComboCount = struck;
        (dog.StateParam.Trigger.NormalAttack, dog.StateParam.SkillId) = (strikes, skill);
        context.UpdateTransition();
        Assert.Equal(next, context.CurrentStateType);
    }

    static T Make<T>(Animal animal) where T : NPCCharacterBase, new()
    {
        // The pictures don't matter here, so white stands for all of them. The components go onto
        // the template, and the instance gets them with it.
        var template = animal.Body.Build(painter: static (_, _) => Texture.White).Template;
        template.Add<Body2D>();
        template.Add<BoxCollider2D>();
        template.Add<T>();
        return EngineObject.Instantiate(template).Get<T>()!;
    }
}
