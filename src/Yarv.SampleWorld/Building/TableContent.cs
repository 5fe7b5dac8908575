/*
 * Hands each public property of MasterTables to the world as a table under the property's name,
 * and each of ServerTables as rows under its element type, once TableChecks has seen both objects
 * together.
 */
using System.Collections;
using System.Linq;
using Sunderbow.ProtoGen;

namespace Yarv.SampleWorld;

/// <summary>The master tables and the servers' rows.</summary>
static class TableContent
{
    public static void AddTo(WorldBuilder world)
    {
        var (tables, rows) = (new MasterTables(), new ServerTables());
        TableChecks.Check(tables, rows);
        foreach (var table in typeof(MasterTables).GetProperties())
            world.AddTable(table.Name, [.. ((IEnumerable)table.GetValue(tables)!).Cast<ProtoGenModelBase>()]);
        foreach (var list in typeof(ServerTables).GetProperties())
            world.AddRows(list.PropertyType.GenericTypeArguments[0], [.. ((IEnumerable)list.GetValue(rows)!).Cast<ProtoGenModelBase>()]);
    }
}
