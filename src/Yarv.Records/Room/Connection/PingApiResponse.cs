/*
 * The answer to a ping, a single string under key 1.
 */
namespace Yarv.Proto.Game2room;

[Model]
public partial class PingApiResponse
{
    [Key(1)] public string Pong { get; set; }
}
