using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a human eats, and the tools that it takes in hand.</summary>
public sealed partial class Human
{
    /// <summary>One meal of so many is praised.</summary>
    const int FoodVoiceChance = 10;

    public FishingRod? FishingRod { get; private set; }

    /// <summary>For collecting, and the phone.</summary>
    public AttachToolController AttachToolController { get; } = new();

    public CraftingToolController CraftingToolController { get; } = new();

    /// <summary>Eats. False when the human can't.</summary>
    /// <param name="ownUse">Else somebody shares a meal, which is only half as good.</param>
    /// <param name="fromUser">Who shares it.</param>
    public bool ApplyFood(int foodId, bool ownUse, UserBase? fromUser)
    {
        if (IsDead() || MasterDataManager.I.GetMasterFood(foodId) is not { } food)
            return false;

        var healed = ApplyFoodHeal(food, ownUse);
        if (healed > 0)
            UIManager.I.InstantiateLabelDamage(this, label => label.Setup(
                healed, HitEfficacy.Normal, ParameterEffectData.ColorType.Heal, 0, ElementType.None));
        if (food.IsRecoveryAll)
            ShareFood(food, ownUse);
        if (!ownUse && LocalPlayer.IsInEvent)
            return true;

        PreloadSoundHolder.I.Play(Preload.HealSeName);
        EffectManager.I.Create(Effects.Healed, this);
        if (ownUse)
            AddFoodEnchants(food);
        else if (fromUser != null)
            ThankFor(fromUser);
        if (Engine.Random.Int(0, FoodVoiceChance) == 0)
            CharacterVoiceUtils.PlayVoiceFood(this);
        return true;
    }

    /// <summary>The hit points that the human gets from the food. Some know how to enjoy it.</summary>
    public int HpOf(MasterFood food) =>
        food.RecoverHpVal > 0 ? ModifyHealedValue(EnchantController.ModifyFoodValue(food.CalcRecoverHpVal(MaxHp))) : 0;

    public int SpOf(MasterFood food) =>
        food.RecoverSpVal > 0 ? System.Math.Clamp(EnchantController.ModifyFoodValue(food.CalcRecoverSpVal(MaxSp)), 1, System.Math.Max(MaxSp, 1)) : 0;

    /// <summary>Puts the rod into the hand, out of sight.</summary>
    public void AttachFishingRod(FishingRod rod)
    {
        FishingRod = rod;
        HandTools.Mount(rod.Object, SearchTransform("Weapon_R"));
    }

    public void CleanupFishing()
    {
        if (FishingRod != null)
            Destroy(FishingRod.Object);
        FishingRod = null;
    }

    /// <summary>The hand holds the rod, a tool or the weapon. Wings stay.</summary>
    public override void UpdateVisibleWeapon(bool isVisibleTmp)
    {
        base.UpdateVisibleWeapon(isVisibleTmp);
        if (AttachToolController.IsHolding || FishingRod != null && FishingRod.Object.Active)
            EquipController?.CurrentWeapon?.SetActive(false);
    }

    static void ThankFor(UserBase giver)
    {
        if (BattleSceneManager.IsValid && !PanelBattle.InformationManager.IsPlaying)
            PanelBattle.InformationManager.Play(
                giver.UserModel?.Name + "さんにごちそうになった！", InformationType.Info, 1, JingleType.Positive);
    }

    /// <summary>The other characters of the party are out of the field, where nobody would heal them later.</summary>
    void ShareFood(MasterFood food, bool ownUse)
    {
        foreach (var chara in UserManager.I.MyUser.Charas)
        {
            if (chara == this || chara is not Human human)
                continue;
            var isDown = human.IsDead() || human.IsDying || human.CurrentStateType == CharacterStateType.Dying;
            if (isDown && !(food.IsRecoveryDead && food.RecoverHpVal > 0))
                continue;
            if (isDown)
                human.Revive(false);        // before it has points again, as the living don't get up
            human.ApplyFoodHeal(food, ownUse);
            human.UpdateParameterEffect();
        }
    }

    /// <returns>The hit points that it is worth.</returns>
    int ApplyFoodHeal(MasterFood food, bool ownUse)
    {
        if (ownUse && food.RecoverSpVal > 0)
            AddSp(SpOf(food));
        if (food.RecoverHpVal <= 0)
            return 0;
        var value = HpOf(food);
        GatherHeal(value);
        return value;
    }

    void AddFoodEnchants(MasterFood food)
    {
        var isAdded = false;
        foreach (var effect in food.FoodEffects)
        {
            if (effect.EnchantId == 0)
                continue;
            isAdded |= EnchantController.Add(effect.EnchantId, food.EffectTime, EnchantController.ModifyFoodValue(effect.FoodVal / 100)) is not null;
        }

        if (isAdded)
            CalcCurrentStatus();
    }
}
