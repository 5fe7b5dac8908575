/*
 * What /rush/emblem-set sends: the id of one user emblem.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class RushEmblemSetApiParam
{
    [Key(1)] public long UserEmblemId { get; set; }
}
