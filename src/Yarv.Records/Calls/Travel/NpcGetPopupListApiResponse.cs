/*
 * Answers with the marks for people and for boards in separate lists.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class NpcGetPopupListApiResponse
{
    [Key(1)] public List<NpcPopup> NpcPopups { get; set; }
    [Key(2)] public List<BoardPopup> BoardPopups { get; set; }
}
