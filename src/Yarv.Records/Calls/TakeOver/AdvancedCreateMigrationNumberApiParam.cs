/*
 * Asks for a migration number, sending the player's id, the account choice and the password with
 * its confirmation.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class AdvancedCreateMigrationNumberApiParam
{
    /// <summary>The player's id in the game service.</summary>
    [Key(1, Name = "playerId", Secret = true)] public string PlayerId { get; set; }

    /// <summary>
    /// An int and not a bool, so the caller has to send a number.
    /// </summary>
    [Key(2, Name = "useAdvancedAccount")] public int UseAdvancedAccount { get; set; }
    [Key(3, Secret = true)] public string Password { get; set; }
    [Key(4, Name = "confirmPassword", Secret = true)] public string ConfirmPassword { get; set; }
}
