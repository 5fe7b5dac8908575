/*
 * Holds the one text that the opinions call sends.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class OpinionsSendApiParam
{
    [Key(1)] public string Opinions { get; set; }
}
