namespace Torvane0.Database;

partial class MasterDatas
{
    /// <summary>Replaces every table that a master text carries. False when one failed; that one keeps its old rows.</summary>
    /// <exception cref="InvalidDataException">The text is no master file; nothing was touched.</exception>
    public static async Task<bool> ParseDataAsync(string receivedDataText, CancellationToken cancellationToken = default)
    {
        var sheets = await Background.Run(() => MasterSheet.ReadAll(receivedDataText));
        var failures = 0;

        // One commit for the whole file: a flush to disk per table would take most of the first launch.
        var committed = GetBaseDao("").WriteTogether(() =>
        {
            failures = sheets.Count(sheet => !UpdateTableData(sheet, cancellationToken));
            return true;
        });
        return committed && failures == 0;
    }

    private static bool UpdateTableData(MasterSheet sheet, CancellationToken cancellationToken)
    {
        if (sheet.Fault != null)
            Log.Error($"Master table {sheet.TableName} was refused: {sheet.Fault}.");
        else if (!cancellationToken.IsCancellationRequested && Rewrite(GetBaseDao(sheet.TableName), sheet))
            return true;

        DebugService.ShowDebugPop("マスタエラー", sheet.TableName + " sheet data error");
        return false;
    }

    private static bool Rewrite(BaseDao dao, MasterSheet sheet) => dao.WriteTogether(() =>
        dao.DropTable() == AbstractDAO.Succeeded
        && dao.CreateTable(sheet.ColumnAttributeList, sheet.ColumnNameList) == AbstractDAO.Succeeded
        && dao.InsertData(sheet.ColumnAttributeList, sheet.ColumnNameList, sheet.FieldDataList) == AbstractDAO.Succeeded);
}
