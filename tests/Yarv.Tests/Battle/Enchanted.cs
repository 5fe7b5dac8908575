/*
 * Sets up the one character that the enchant tests work on, together with the managers it relies
 * on. The tables come first, as a field, and are in place before the constructor builds the human.
 * A test fills them with Effects and Kinds, then lays enchants on through Enchants and moves time
 * with Pass.
 */
using System.Linq;
using Dravik;
using Yarv;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;

/// <summary>A character of the player with 100 hit points, and tables that hold what a test puts on it.</summary>
sealed class Enchanted
{
    readonly MasterDataManager tables = MasterDataManager.CreateObject();

    public Enchanted()
    {
        GlobalDataManager.CreateObject();
        TimeManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        EffectManager.CreateObject();
        MmoManager.CreateObject();
        UserManager.CreateObject();
        Human = new Engine.SceneObject("human").Add<Human>();
        Human.AddController<PlayerSide>();
        Human.PartsCompleteSetup();
        Human.BaseStatus.BaseParams.SetValue(BaseParamType.Hp, 100);
        Human.BaseStatus.BaseParams.SetValue(BaseParamType.Sp, 100);
        Human.BaseStatus.BaseParams.SetValue(BaseParamType.Atk, 100);
        // Carries the base values into the current status, so it has to follow them; the tests
        // read their starting attack of 100 from there.
        Human.CalcStatus();
    }

    public Human Human { get; }

    public EnchantController Enchants => Human.EnchantController;

    /// <summary>Effects by number from 1 on; each is a type with its parameters.</summary>
    public void Effects(params (EnchantEffectType Type, int[] Parameters)[] effects) =>
        tables.MasterEnchantEffects.Set([.. effects.Select((effect, i) => Effect(i + 1, effect.Type, effect.Parameters))]);

    public void Kinds(params MasterEnchant[] enchants) => tables.MasterDataEnchant.Set(enchants);

    /// <summary>Lets so many seconds pass, in frames of a fiftieth.</summary>
    public void Pass(double seconds)
    {
        for (var frames = (int)(seconds * 50); frames > 0; frames--)
        {
            // The clock goes first, so that the world, the enchants and the running effects all
            // see the new time within the same frame.
            Engine.Clock.Advance(0.02);
            Engine.World.Frame();
            Enchants.OnUpdate();
            Human.UpdateParameterEffect();
        }
    }

    static MasterEnchantEffect Effect(int id, EnchantEffectType type, int[] p)
    {
        // Fills up with zeros to the eight parameters of a row, so tests name only those that
        // matter. More than eight would ask for an array of negative length and throw.
        int[] all = [.. p, .. new int[8 - p.Length]];
        return new()
        {
            Id = id, Type = (int)type,
            Param1 = all[0], Param2 = all[1], Param3 = all[2], Param4 = all[3], Param5 = all[4], Param6 = all[5], Param7 = all[6], Param8 = all[7],
        };
    }

    sealed class PlayerSide : ControllerBase
    {
        public override CharacterControlType CharacterType => CharacterControlType.User;

        public override float GetPositionZ() => 0;
    }
}
