/*
 * Lets a tester browse master tables, edit player rows and set the game clock. Both table lists go
 * through AddTables, which makes one row per type and fills that type's page with the function it
 * is given. Master rows are shown as text that a tap copies. Player rows get input fields that
 * write to the live object by reflection, and those edits are not saved until something saves the
 * table.
 */
using System.Collections;
using System.Reflection;

namespace Torvane0.Debugging;

// The game clock and the database browser.
partial class BaseDebugController
{
    private const BindingFlags PublicMembers = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>
    /// The clock's controller is a component on the page's own node, so it goes when the page is
    /// destroyed.
    /// </summary>
    protected static void SetCategoryAppDateTime(MWDebugMenuList menu) => menu.Node.AddComponent<AppDateTimeDebugController>().Init(menu);

    protected static void SetCategoryDB(MWDebugMenuList menu)
    {
        menu.AddCategoryItem("マスタ", ListMasterTables);
        menu.AddCategoryItem("プレーヤーデータ", ListPlayerTables);
    }

    private static void ListMasterTables(MWDebugMenuList menu) => AddTables(menu, MasterDatas.MasterDic.Keys, (page, type) =>
    {
        page.AddScrollToBottom();
        // A row that is no CommonMasterEntity has no id to show, and its title stays empty.
        foreach (var row in MasterDatas.MasterDic[type].GetDatas())
            page.AddCategoryItem($"{(row as CommonMasterEntity)?.id}", type.ToName(), detail => ListMasterRow(detail, row));
    });

    private static void ListMasterRow(MWDebugMenuList menu, MWEntityMaster row)
    {
        // Properties and fields are merged into one list sorted by name, ignoring case. Properties
        // go through the overload that catches errors, because their getters run code; reading a
        // field does not.
        var properties = row.GetType().GetProperties(PublicMembers).Select(property => (property.Name, Text: TextOf(property, row)));
        var fields = row.GetType().GetFields(PublicMembers).Select(field => (field.Name, Text: TextOf(field.GetValue(row))));
        // A tap copies the value without its name. Rich text is off so that markup inside a value
        // shows as typed.
        foreach (var (name, text) in properties.Concat(fields).OrderBy(member => member.Name, StringComparer.OrdinalIgnoreCase))
            menu.AddItem($"{name}: {text}", () => Device.Clipboard.Text = text).TitleText.IsRichText = false;
    }

    private static void ListPlayerTables(MWDebugMenuList menu)
    {
        menu.AddItem("ダミー追加", PlayerDatas.FillDummyDatas);
        // Saves the edits made on the row pages, which do not save by themselves.
        menu.AddItem("全セーブ", () => PlayerDatas.SaveAllDataAsync().Forget());
        AddTables(menu, PlayerDatas.TypeList, ListPlayerTable);
    }

    private static void ListPlayerTable(MWDebugMenuList menu, Type type)
    {
        menu.AddItemWithBack("全削除", () => Wipe(type));
        menu.AddScrollToBottom();
        // Ids are compared as text, character by character, so "10" comes before "2". Rows not yet
        // saved are marked.
        foreach (var row in PlayerDatas.Datas(type).OrderBy(row => row.UniqueId, StringComparer.Ordinal))
            menu.AddCategoryItem(row.UniqueId + (row.IsSaved ? "" : "(NotSaved)"), type.ToName(), page => EditPlayerRow(page, row));
    }

    private static void EditPlayerRow(MWDebugMenuList menu, CommonPlayerEntity row)
    {
        // Sorted by type name and then by field name, so Int32 fields stand together ahead of
        // String ones.
        var fields = row.GetType().GetFields(PublicMembers)
            .OrderBy(field => field.FieldType.Name, StringComparer.Ordinal).ThenBy(field => field.Name, StringComparer.Ordinal);
        foreach (var field in fields)
        {
            var value = field.GetValue(row);
            // Chosen by the runtime value, so a null string matches no type pattern and is caught
            // by the field's declared type. The two named fields show a mask: submitting it
            // unchanged writes back the real value, and other input replaces it. Types without an
            // input row are shown as plain text. The cast to Component gives the arms a common
            // type.
            _ = value switch
            {
                int number => menu.AddInputItem(field.Name, number, Write),
                long number => menu.AddInputItem(field.Name, number, Write),
                double number => menu.AddInputItem(field.Name, number, Write),
                string secret when field.Name is nameof(PlayerEventEntity.WembricTokenUUIDv4) or nameof(PlayerDataMigrationEntity.MigrationId) =>
                    menu.AddInputItem(field.Name, Masked(secret), typed => Write(typed == Masked(secret) ? secret : typed)),
                _ when field.FieldType == typeof(string) => menu.AddInputItem(field.Name, (string?)value, Write),
                _ => (Component)menu.AddItem($"{field.Name}: {TextOf(value)}"),
            };

            // Generic so that the value is boxed as the type the input row delivers: an int field
            // gets an int, a long field a long.
            void Write<T>(T typed) => field.SetValue(row, typed);
        }
    }

    private static void AddTables(MWDebugMenuList menu, IEnumerable<Type> types, Action<MWDebugMenuList, Type> fill)
    {
        foreach (var type in types.OrderBy(type => type.ToName(), StringComparer.Ordinal))
            menu.AddCategoryItem(type.ToName(), type.ToName(), page => fill(page, type));
    }

    // A derived value of a faulty row may throw, and that row is the one a tester came to see.
    private static string TextOf(PropertyInfo property, object row)
    {
        // Reflection wraps what a getter throws in a TargetInvocationException, so the useful
        // message is on the inner one. It is shown in parentheses in place of the value.
        try
        {
            return TextOf(property.GetValue(row));
        }
        catch (TargetInvocationException error)
        {
            return $"({error.InnerException?.Message})";
        }
    }

    /// <summary>
    /// A list of 1, 2 and 3 reads "1,2,3". A string is no ICollection and is printed whole, and
    /// null gives an empty text.
    /// </summary>
    private static string TextOf(object? value) => value is ICollection items ? string.Join(',', items.Cast<object>()) : $"{value}";
}
