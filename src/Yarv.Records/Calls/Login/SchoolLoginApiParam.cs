/*
 * Carries the play time sent at login, in whole seconds.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolLoginApiParam
{
    [Key(1)] public int PlayTimeSeconds { get; set; }
}
