/*
 * Binds menu rows to fields and properties through an expression, in place of a separate getter
 * and setter. Read works out the member's value once, when the row is made; Write assigns the new
 * value by reflection when the row changes, then runs onChanged. A change made elsewhere does not
 * reach a row that is already shown.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Torvane0.Debugging;

/// <summary>Rows that many pages have.</summary>
public static class MWDebugMenuListExtension
{
    extension(MWDebugMenuList menu)
    {
        /// <summary>An on/off row that shows and writes a field or property: <c>() => DebugService.IsInvincible</c>.</summary>
        public MWDebugMenuOnOffItem AddSwitch(string title, Expression<Func<bool>> member, Action? onChanged = null) =>
            menu.AddToggleItem(title, (bool)Read(member.Body)!, value => Write(member.Body, value, onChanged));

        /// <summary>An input row that shows and writes a field or property.</summary>
        public MWDebugMenuInputFieldItem AddField<T>(string title, Expression<Func<T>> member, Action? onChanged = null)
            where T : INumber<T> => menu.AddInputItem(title, (T)Read(member.Body)!, value => Write(member.Body, value, onChanged));

        public MWDebugMenuInputFieldItem AddField(string title, Expression<Func<string>> member, Action? onChanged = null) =>
            menu.AddInputItem(title, (string?)Read(member.Body), value => Write(member.Body, value, onChanged));

        public MWDebugMenuItem AddScrollToBottom() => menu.AddItem("一番下へ", menu.ScrollToBottom);

        public void AddToggleItemInvisibleIngameDebugMenu() => menu.AddCategoryItem("デバッグメニュー非表示", page =>
        {
            page.AddSwitch("アウトゲーム非表示", () => DebugService.Common.InvisibleOutgameDebugMenu);
            page.AddSwitch("インゲーム非表示", () => DebugService.Common.InvisibleIngameDebugMenu);
        });
    }

    /// <summary>
    /// Works inwards from the last member: for flags.IsBoss it first reads flags, which as a
    /// captured local is a field on a constant closure object, then the member on it. A static
    /// member has no owner expression, hence the null case. Other shapes, such as a method call,
    /// are compiled and run.
    /// </summary>
    private static object? Read(Expression? expression) => expression switch
    {
        null => null,
        ConstantExpression constant => constant.Value,
        MemberExpression { Member: FieldInfo field } access => field.GetValue(Read(access.Expression)),
        MemberExpression { Member: PropertyInfo property } access => property.GetValue(Read(access.Expression)),
        _ => Expression.Lambda<Func<object?>>(Expression.Convert(expression, typeof(object))).Compile(preferInterpretation: true)(),
    };

    /// <summary>
    /// The owner is looked up again on each write, so a row bound to Profile.Coin changes the
    /// object that Profile returns at that moment.
    /// </summary>
    private static void Write(Expression expression, object value, Action? onChanged)
    {
        // The body must be a bare member access, though Read accepts more: an int member given as
        // a long arrives wrapped in a conversion and throws here.
        var access = (MemberExpression)expression;
        (access.Member as FieldInfo)?.SetValue(Read(access.Expression), value);
        (access.Member as PropertyInfo)?.SetValue(Read(access.Expression), value);
        onChanged?.Invoke();
    }
}
